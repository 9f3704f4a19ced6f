import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { BUTTON_HEIGHT, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Height of the footer, without the safe area. */
export const FLOATING_FOOTER_HEIGHT = BUTTON_HEIGHT + 2 * SPACING.l;

/** Footer with buttons that floats over the end of a sheet's scrollable content. For sheets without a fixed footer. */
export const FloatingSheetFooter = ({ children }: { children: ReactNode }) => (
  <Animated.View
    entering={FadeIn.delay(100)}
    style={[styles.footer, { backgroundColor: useThemeColor('surfaceContainerHighest') }]}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  footer: {
    bottom: 0,
    flexDirection: 'row',
    gap: SPACING.m,
    height: BUTTON_HEIGHT + SPACING.l + Math.max(SPACING.l, layout.bottomInset),
    left: 0,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
    position: 'absolute',
    right: 0,
  },
});
