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
  selectSuggestedCardIsCaptainOrMvp,
  selectSuggestedPlayerByCardId,
} from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';

interface SuggestedCardProps extends LineupCardSizes {
  cardId: string;
  position: string;
}

/** A suggested card, rendered like the cards in the lineup summary. */
export const SuggestedCard = ({ cardId, position, ...cardSizes }: SuggestedCardProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isPromoted = useAppSelector((state) => selectSuggestedCardIsCaptainOrMvp(state, cardId));
  const suggestedPlayer = useAppSelector((state) => selectSuggestedPlayerByCardId(state, cardId));
  const cardProps = { ...cardSizes, selectShowCardBack };
  if (sport === Sports.VexaloBasketball) {
    const player = suggestedPlayer as SuggestedBasketballPlayerRecord | undefined;
    return (
      <BasketballLineupCard
        {...cardProps}
        isSuggestion
        player={player}
        isMVP={isPromoted}
        position={Number(position)}
      />
    );
  }
  if (sport === Sports.VexaloBaseball) {
    const player = suggestedPlayer as SuggestedBaseballPlayerRecord | undefined;
    return <BaseballLineupCard {...cardProps} player={player} position={position as LineupBaseballPositions} />;
  }
  return (
    <FootballLineupCard
      {...cardProps}
      isSuggestion
      candidate={suggestedPlayer as SuggestedFootballPlayerRecord | undefined}
      isCaptain={isPromoted}
      pickCaptain={false}
      position={position as LineupBuilderPlayerPositions}
    />
  );
};
