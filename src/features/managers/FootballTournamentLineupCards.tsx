import { FootballLineupCards } from '@/components/lineups/full/FootballLineupCards';
import type { FootballLineup } from '@/records/results';
import { useAppSelector } from '@/store/store';
import { sortLineupPlayers } from '@/utils/sortLineupPlayers';
import { LineupCardsLine } from './LineupCardsLine';

/** The lineup of a manager in a tournament, with the game of each player's team. */
export const FootballTournamentLineupCards = ({ lineup: { lineup, players } }: { lineup: FootballLineup }) => {
  const games = useAppSelector((state) => state.managers.managersTournamentResults?.games) ?? {};
  const cards = [...(players?.rare_players ?? []), ...(players?.common_players ?? [])].map((card) => ({
    ...card,
    game: (games[card.player.NationalTeam ?? ''] ?? games[card.player.TeamId ?? ''])?.game ?? card.game,
  }));
  return (
    <LineupCardsLine>
      <FootballLineupCards small playersResults={sortLineupPlayers(cards)} managerSlug={lineup.VexaloUserSlug ?? ''} />
    </LineupCardsLine>
  );
};
