import type { LineupBaseballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { BaseballLineupCard } from '@/features/lineupBuilder/cards/BaseballLineupCard';
import { BasketballLineupCard } from '@/features/lineupBuilder/cards/BasketballLineupCard';
import { FootballLineupCard } from '@/features/lineupBuilder/cards/FootballLineupCard';
import type { LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import type {
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
} from '@/records/lineupSuggestion';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import {
  selectLineupSuggestionShowCardBack as selectShowCardBack,
  selectSuggestedCardIsPromoted,
  selectSuggestedPlayerById,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';

interface SuggestedCardProps extends LineupCardSizes {
  cardId: string;
  position: string;
}

/** A suggested card, as the lineup's summary would draw it. */
export const SuggestedCard = ({ cardId, position, ...sizes }: SuggestedCardProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isPromoted = useAppSelector((state) => selectSuggestedCardIsPromoted(state, cardId));
  const suggested = useAppSelector((state) => selectSuggestedPlayerById(state, cardId));
  const card = { ...sizes, selectShowCardBack };
  if (sport === Sports.VexaloBasketball) {
    const player = suggested as SuggestedBasketballPlayerRecord | undefined;
    return (
      <BasketballLineupCard {...card} isSuggestion player={player} isMVP={isPromoted} position={Number(position)} />
    );
  }
  if (sport === Sports.VexaloBaseball) {
    const player = suggested as SuggestedBaseballPlayerRecord | undefined;
    return <BaseballLineupCard {...card} player={player} position={position as LineupBaseballPositions} />;
  }
  return (
    <FootballLineupCard
      {...card}
      isSuggestion
      candidate={suggested as SuggestedFootballPlayerRecord | undefined}
      isCaptain={isPromoted}
      pickCaptain={false}
      position={position as LineupBuilderPlayerPositions}
    />
  );
};
