import { View } from 'react-native';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import type { FootballLineupCardProps } from './footballCardProps';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardFootball } from './LineupSummaryBackCardFootball';
import { LineupSummaryCardFootball } from './LineupSummaryCardFootball';

/** A position of a football lineup, shown as a flip card. */
export const FootballLineupCard = ({ candidate, ...cardProps }: FootballLineupCardProps) => {
  const { isSuggestion, lineupCardHeight, lineupCardWidth, position } = cardProps;
  const captainScarcities = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.captainAllowedScarcities;
  if (!candidate) {
    return (
      <LineupEmptySummaryCard
        isSuggestion={isSuggestion}
        position={position}
        lineupSummaryCardHeight={lineupCardHeight}
        lineupSummaryCardWidth={lineupCardWidth}
      />
    );
  }
  const faceProps = {
    ...cardProps,
    candidate,
    eligibleToCaptain: !!captainScarcities?.includes(candidate.card.Scarcity),
  };
  return (
    <View style={{ height: lineupCardHeight, width: lineupCardWidth }}>
      <LineupSummaryBackCardFootball {...faceProps} />
      <LineupSummaryCardFootball {...faceProps} />
    </View>
  );
};
