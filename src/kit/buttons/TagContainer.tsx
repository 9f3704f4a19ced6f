import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { TAG_MEDIUM_HEIGHT } from './DefaultTag';

interface TagContainerProps {
  backgroundColorRef: ColorRef;
  narrow?: boolean;
  children: ReactNode;
}

/** Medium-sized tag that can contain several elements, such as icons, numbers and dividers. */
export const TagContainer = ({ backgroundColorRef, narrow = false, children }: TagContainerProps) => (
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
