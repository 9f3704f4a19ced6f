import { useEffect, useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAndroidBackHandler } from '@/hooks/useAndroidBackHandler';
import { useTapShield } from '@/kit/TapShield';
import { layout, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';
import { PageVisibilityContext } from './useVisiblePageEffect';

interface SheetPagesProps {
  shownIndex: number;
  /** Returns to the first page. Also called by Android's back button. */
  goBack: () => void;
  /** Slides immediately, for sheets whose height stays the same. */
  withoutDelay?: boolean;
  /** At least two pages. */
  children: readonly ReactNode[];
}

/** Shows one of several pages. By default, slides to another page only after the sheet has moved to its new height. */
export const SheetPages = ({ shownIndex, goBack, withoutDelay = false, children }: SheetPagesProps) => {
  useAndroidBackHandler(shownIndex ? goBack : undefined);
  const blockNextTap = useTapShield();
  useLayoutEffect(() => blockNextTap(), [blockNextTap, shownIndex]);
  const position = useSharedValue(shownIndex);
  useEffect(() => {
    const slideToPage = () => position.set(withTiming(shownIndex, { duration: MODAL_PUSH_TRANSITION_DELAY }));
    if (withoutDelay) return slideToPage();
    const timer = setTimeout(slideToPage, MODAL_PUSH_TRANSITION_DELAY);
    return () => clearTimeout(timer);
  }, [withoutDelay, position, shownIndex]);
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * layout.width }] }));
  return (
    <Animated.View style={[styles.row, { width: children.length * layout.width }, animatedStyle]}>
      {children.map((page, index) => (
        <PageVisibilityContext key={index} value={index === shownIndex}>
          <View aria-hidden={index !== shownIndex} style={styles.page}>
            {page}
          </View>
        </PageVisibilityContext>
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  page: { width: layout.width },
});
