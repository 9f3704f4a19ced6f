import { View } from 'react-native';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import type { LineupCardProps } from './LineupCardFace';
import { LineupEmptySummaryCard } from './LineupEmptySummaryCard';
import { LineupSummaryBackCardBasketball } from './LineupSummaryBackCardBasketball';
import { LineupSummaryCardBasketball } from './LineupSummaryCardBasketball';

interface BasketballLineupCardProps extends LineupCardProps {
  /** `undefined` or `null` for an empty slot. */
  player?: BasketballCandidateRecord | null;
  isMVP: boolean;
  isSuggestion?: boolean;
  /** Index of the slot in the lineup. */
  position: number;
}

/** A slot of a basketball lineup, shown as a flip card. */
export const BasketballLineupCard = ({
  player,
  isMVP,
  isSuggestion = false,
  position,
  ...cardProps
}: BasketballLineupCardProps) => {
  const { lineupCardHeight, lineupCardWidth } = cardProps;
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
      <LineupSummaryBackCardBasketball {...cardProps} player={player} isMVP={isMVP} />
      <LineupSummaryCardBasketball {...cardProps} player={player} isMVP={isMVP} />
    </View>
  );
};
