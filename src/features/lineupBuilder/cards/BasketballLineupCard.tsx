import { View } from 'react-native';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardBasketball } from './LineupSummaryBackCardBasketball';
import { LineupSummaryCardBasketball } from './LineupSummaryCardBasketball';

interface BasketballLineupCardProps extends LineupCardProps {
  /** Absent for a free slot. */
  player?: BasketballCandidateRecord | null;
  isMVP: boolean;
  isSuggestion?: boolean;
  /** The place of the slot. */
  position: number;
}

/** One slot of a basketball lineup, as a card that turns. */
export const BasketballLineupCard = ({
  player,
  isMVP,
  isSuggestion = false,
  position,
  ...card
}: BasketballLineupCardProps) => {
  const { lineupCardHeight, lineupCardWidth } = card;
  if (!player) {
    return (
      <LineupEmptySummaryCard
        invertColors={!isSuggestion}
        isSuggestion={isSuggestion}
        position={position}
        lineupSummaryCardHeight={lineupCardHeight}
        lineupSummaryCardWidth={lineupCardWidth}
      />
    );
  }
  return (
    <View style={{ height: lineupCardHeight, width: lineupCardWidth }}>
      <LineupSummaryBackCardBasketball {...card} player={player} isMVP={isMVP} />
      <LineupSummaryCardBasketball {...card} player={player} isMVP={isMVP} />
    </View>
  );
};
