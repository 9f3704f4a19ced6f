import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { TAG_MEDIUM_HEIGHT } from './DefaultTag';

interface TagFrameProps {
  backgroundColorRef: ColorRef;
  narrow?: boolean;
  children: ReactNode;
}

/** Medium-sized tag for several elements, such as icons, numbers and dividers. */
export const TagFrame = ({ backgroundColorRef, narrow = false, children }: TagFrameProps) => (
  <ThemedView backgroundColorRef={backgroundColorRef} style={[styles.tag, narrow && styles.narrow]}>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: TAG_MEDIUM_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
  narrow: { paddingHorizontal: SPACING.xs },
});
