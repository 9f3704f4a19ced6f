import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SPACING } from '@/theme/scales';

/** The cards of a lineup, below the manager who has entered it. */
export const LineupCardsLine = ({ children }: { children: ReactNode }) => (
  <>
    <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />
    <View style={styles.cards}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  rule: { height: 1, marginBottom: SPACING.m },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: SPACING.m },
});
