import { weakMapMemoize } from '@reduxjs/toolkit';
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';

interface Props extends ScrollViewProps {
  scrollY?: SharedValue<number>;
  ref?: Ref<ScrollView>;
}

/** Writes how far it is scrolled into `scrollY`, on the animation thread. */
export const FollowedScrollView = ({ scrollY, ref, ...rest }: Props) => {
  const followed = useAnimatedRef<ScrollView>();
  useScrollOffset(followed, scrollY);
  const setRefs = (view: ScrollView | null) => {
    followed(view);
    if (typeof ref === 'function') ref(view);
    else if (ref) ref.current = view;
  };
  return <Animated.ScrollView {...rest} ref={setRefs} />;
};

/**
 * For a list's `renderScrollComponent`: writes how far the list is scrolled into `scrollY`, on the animation thread, and
 * the header that reads it follows. Without a value the list keeps its own scroll view.
 */
export const animateHeaderOnScroll = weakMapMemoize(
  (scrollY?: SharedValue<number>) =>
    scrollY && ((props: ScrollViewProps) => <FollowedScrollView {...props} scrollY={scrollY} />),
);
