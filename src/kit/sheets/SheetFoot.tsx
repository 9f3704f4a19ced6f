import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { BUTTON_HEIGHT, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** What the foot covers of a sheet, besides the phone's own bar. */
export const SHEET_FOOT_HEIGHT = BUTTON_HEIGHT + 2 * SPACING.l;

/** Buttons over the end of what scrolls, in a sheet without a `foot` of its own. */
export const SheetFoot = ({ children }: { children: ReactNode }) => (
  <Animated.View
    entering={FadeIn.delay(100)}
    style={[styles.foot, { backgroundColor: useThemeColor('surfaceContainerHighest') }]}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  foot: {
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
