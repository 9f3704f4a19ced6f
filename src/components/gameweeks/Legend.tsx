import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const LEGENDS_CONTAINER_HEIGHT = 40;

interface LegendProps {
  /** The title of the first column. */
  name: ReactNode;
  /** Titles of the value columns, which are aligned to the right. */
  children: ReactNode;
  paddingRight?: number;
}

/** The row of column titles above a list. */
export const Legend = ({ name, children, paddingRight = 0 }: LegendProps) => (
  <ThemedView backgroundColorRef="surfaceContainer" style={[styles.bar, { paddingRight }]}>
    <View style={styles.name}>{name}</View>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  bar: {
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: LEGENDS_CONTAINER_HEIGHT,
    marginBottom: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  name: { flex: 1, paddingLeft: SPACING.s },
});
