import { View } from 'react-native';
import type { LineupBaseballPositions } from '@/constants/positions';
import type { PlacedBaseballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardBaseball } from './LineupSummaryBackCardBaseball';
import { LineupSummaryCardBaseball } from './LineupSummaryCardBaseball';

interface BaseballLineupCardProps extends LineupCardProps {
  /** `undefined` for an empty slot. */
  player?: PlacedBaseballCandidateRecord;
  position: LineupBaseballPositions;
}

/** A slot of a baseball lineup, shown as a flip card. */
export const BaseballLineupCard = ({ player, position, ...cardProps }: BaseballLineupCardProps) => {
  const { lineupCardHeight, lineupCardWidth } = cardProps;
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
      <LineupSummaryBackCardBaseball {...cardProps} player={player} />
      <LineupSummaryCardBaseball {...cardProps} player={player} />
    </View>
  );
};
