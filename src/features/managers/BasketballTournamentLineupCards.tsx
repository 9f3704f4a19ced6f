import { BasketballLineupWithoutRewardCards } from '@/components/lineups/BasketballLineupWithoutRewardCards';
import type { BasketballLineupCardRecord } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { LineupCardsLine } from './LineupCardsLine';

type Scores = Record<string, { playerId: string; score: number }>;

/** The lineup of a manager in a tournament, with what each card has scored. */
export const BasketballTournamentLineupCards = ({ players }: { players?: readonly BasketballLineupCardRecord[] }) => {
  const stats = useAppSelector((state) => state.managers.managersTournamentResults?.stats) as Scores | undefined;
  return (
    <LineupCardsLine>
      <BasketballLineupWithoutRewardCards noLink players={players} stats={stats} />
    </LineupCardsLine>
  );
};
