import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';

/** Row of a lineup's cards, below the manager's name and result. */
export const LineupCardsRow = ({ children }: { children: ReactNode }) => (
  <>
    <Divider style={styles.rule} />
    <View style={styles.cards}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  rule: { marginBottom: SPACING.m },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: SPACING.m },
});
