import { View } from 'react-native';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { PlayerBreakdownRecord } from '@/records/lineupBuilder';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import type { LineupCardSizes } from './LineupCardFace';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardFootball } from './LineupSummaryBackCardFootball';
import { LineupSummaryCardFootball } from './LineupSummaryCardFootball';
import type { SelectShowCardBack } from './useFlipCardAnimation';

export interface FootballLineupCardProps extends LineupCardSizes {
  /** Absent for a free position. */
  breakdown?: PlayerBreakdownRecord;
  position: LineupBuilderPlayerPositions;
  isCaptain: boolean;
  /** A press makes a card captain. */
  pickCaptain: boolean;
  isSuggestion?: boolean;
  selectShowCardBack?: SelectShowCardBack;
}

/** One position of a football lineup, as a card that turns. */
export const FootballLineupCard = ({ breakdown, isSuggestion = false, ...card }: FootballLineupCardProps) => {
  const { lineupCardHeight, lineupCardWidth, position } = card;
  const allowed = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.captainAllowedScarcities;
  if (!breakdown) {
    return (
      <LineupEmptySummaryCard
        isSuggestion={isSuggestion}
        position={position}
        lineupSummaryCardHeight={lineupCardHeight}
        lineupSummaryCardWidth={lineupCardWidth}
      />
    );
  }
  const face = { ...card, breakdown, eligibleToCaptain: !!allowed?.includes(breakdown.card.Scarcity) };
  return (
    <View style={{ height: lineupCardHeight, width: lineupCardWidth }}>
      <LineupSummaryBackCardFootball {...face} />
      <LineupSummaryCardFootball {...face} />
    </View>
  );
};
