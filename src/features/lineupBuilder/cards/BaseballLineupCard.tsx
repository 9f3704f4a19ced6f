import { View } from 'react-native';
import type { LineupBaseballPositions } from '@/constants/positions';
import type { PlacedBaseballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardBaseball } from './LineupSummaryBackCardBaseball';
import { LineupSummaryCardBaseball } from './LineupSummaryCardBaseball';

interface BaseballLineupCardProps extends LineupCardProps {
  /** Absent for a free place. */
  player?: PlacedBaseballCandidateRecord;
  position: LineupBaseballPositions;
}

/** One place of a baseball lineup, as a card that turns. */
export const BaseballLineupCard = ({ player, position, ...card }: BaseballLineupCardProps) => {
  const { lineupCardHeight, lineupCardWidth } = card;
  if (!player) {
    return (
      <LineupEmptySummaryCard
        invertColors
        position={position}
        lineupSummaryCardHeight={lineupCardHeight}
        lineupSummaryCardWidth={lineupCardWidth}
      />
    );
  }
  return (
    <View style={{ height: lineupCardHeight, width: lineupCardWidth }}>
      <LineupSummaryBackCardBaseball {...card} player={player} />
      <LineupSummaryCardBaseball {...card} player={player} />
    </View>
  );
};
