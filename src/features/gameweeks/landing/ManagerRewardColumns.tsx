import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACING } from '@/theme/sizes';

interface ManagerRewardColumnsProps {
  /** Contents of the card columns, one per scarcity. */
  cards: readonly ReactNode[];
  money: ReactNode;
  boxes: ReactNode;
}

/** Column layout shared by the managers' rewards and the legend above them. */
export const ManagerRewardColumns = ({ cards, money, boxes }: ManagerRewardColumnsProps) => (
  <View style={styles.row}>
    <View style={styles.cards}>
      {cards.map((card, index) => (
        <View key={index} style={styles.narrow}>
          {card}
        </View>
      ))}
    </View>
    <View style={styles.money}>{money}</View>
    <View style={styles.narrow}>{boxes}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'flex-end' },
  cards: { flexDirection: 'row', gap: SPACING.s },
  narrow: { alignItems: 'center', width: SPACING.l },
  money: { alignItems: 'center', width: 42 },
});
