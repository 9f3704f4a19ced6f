import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACING } from '@/theme/sizes';

interface ManagerColumnsProps {
  /** One for each scarcity. */
  cards: readonly ReactNode[];
  money: ReactNode;
  boxes: ReactNode;
}

/** What a manager has won, and the heads above it. */
export const ManagerColumns = ({ cards, money, boxes }: ManagerColumnsProps) => (
  <View style={styles.row}>
    <View style={styles.cards}>
      {cards.map((card, i) => (
        <View key={i} style={styles.narrow}>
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
