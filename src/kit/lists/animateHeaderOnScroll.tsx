import { weakMapMemoize } from '@reduxjs/toolkit';
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';
import { isVerticalDrag } from './drags';

interface TrackedScrollViewProps extends ScrollViewProps {
  scrollY?: SharedValue<number>;
  ref?: Ref<ScrollView>;
}

/** Scroll view that writes its scroll offset to `scrollY` on the UI thread. */
export const TrackedScrollView = ({ scrollY, ref, ...rest }: TrackedScrollViewProps) => {
  const animatedRef = useAnimatedRef<ScrollView>();
  useScrollOffset(animatedRef, scrollY);
  const setRefs = (view: ScrollView | null) => {
    animatedRef(view);
    if (typeof ref === 'function') ref(view);
    else if (ref) ref.current = view;
  };
  return <Animated.ScrollView onMoveShouldSetResponderCapture={isVerticalDrag} {...rest} ref={setRefs} />;
};

/**
 * Returns a `renderScrollComponent` that writes the list's scroll offset to `scrollY` on the UI thread, so that a
 * header can follow it. Returns `undefined` without `scrollY`, so that the list uses its default scroll view.
 */
export const animateHeaderOnScroll = weakMapMemoize(
  (scrollY?: SharedValue<number>) =>
    scrollY && ((props: ScrollViewProps) => <TrackedScrollView {...props} scrollY={scrollY} />),
);
