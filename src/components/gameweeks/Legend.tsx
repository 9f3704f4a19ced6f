import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

const LEGENDS_CONTAINER_HEIGHT = 40;

interface LegendProps {
  /** Over the players or the clubs. */
  name: ReactNode;
  /** Over the figures, packed at the right end as they are. */
  children: ReactNode;
  paddingRight?: number;
}

/** What the columns of a list show. */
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
