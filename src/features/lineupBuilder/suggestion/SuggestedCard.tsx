import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { FootballLineupCard } from '@/features/lineupBuilder/cards/FootballLineupCard';
import type { LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import { selectPlayerBreakdownFromCardId } from '@/store/lineupBuilder/footballCandidates';
import { selectLineupSuggestionShowCardBack, selectSuggestedCaptainCardId } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';

export interface SuggestedCardProps extends LineupCardSizes {
  cardId: string;
  position: string;
}

/** A suggested card, as the lineup's summary would draw it. */
export const SuggestedCard = ({ cardId, position, ...sizes }: SuggestedCardProps) => {
  const breakdown = useAppSelector((state) => selectPlayerBreakdownFromCardId(state, cardId));
  const isCaptain = useAppSelector((state) => selectSuggestedCaptainCardId(state) === cardId);
  return (
    <FootballLineupCard
      {...sizes}
      isSuggestion
      breakdown={breakdown}
      isCaptain={isCaptain}
      pickCaptain={false}
      position={position as LineupBuilderPlayerPositions}
      selectShowCardBack={selectLineupSuggestionShowCardBack}
    />
  );
};
