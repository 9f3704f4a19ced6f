import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { FLOATING_BUTTON_TOTAL_HEIGHT, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Buttons for the `foot` of a sheet. */
export const SheetButtons = ({ children }: { children: ReactNode }) => (
  <ThemedView backgroundColorRef="surfaceContainerHigh" borderColorRef="outlineVariant" style={styles.foot}>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  foot: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    height: FLOATING_BUTTON_TOTAL_HEIGHT + layout.bottomInset,
    paddingBottom: layout.bottomInset,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
});
