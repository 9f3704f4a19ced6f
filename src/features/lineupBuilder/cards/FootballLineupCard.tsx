import { View } from 'react-native';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import type { FootballLineupCardProps } from './footballCardProps';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardFootball } from './LineupSummaryBackCardFootball';
import { LineupSummaryCardFootball } from './LineupSummaryCardFootball';

/** One position of a football lineup, as a card that turns. */
export const FootballLineupCard = ({ candidate, ...card }: FootballLineupCardProps) => {
  const { isSuggestion, lineupCardHeight, lineupCardWidth, position } = card;
  const allowed = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.captainAllowedScarcities;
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
  const face = { ...card, candidate, eligibleToCaptain: !!allowed?.includes(candidate.card.Scarcity) };
  return (
    <View style={{ height: lineupCardHeight, width: lineupCardWidth }}>
      <LineupSummaryBackCardFootball {...face} />
      <LineupSummaryCardFootball {...face} />
    </View>
  );
};
