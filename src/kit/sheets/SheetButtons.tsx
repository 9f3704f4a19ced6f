import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { FLOATING_BUTTON_TOTAL_HEIGHT, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Row of buttons for a sheet's fixed footer. */
export const SheetButtons = ({ children }: { children: ReactNode }) => (
  <ThemedView backgroundColorRef="surfaceContainerHigh" borderColorRef="outlineVariant" style={styles.footer}>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    height: FLOATING_BUTTON_TOTAL_HEIGHT + layout.bottomInset,
    paddingBottom: layout.bottomInset,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
});
