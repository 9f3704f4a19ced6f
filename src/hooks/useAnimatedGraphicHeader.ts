import type { ScrollView } from 'react-native';
import { Extrapolation, interpolate, useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated';
import { GRAPHIC_HEADER_CONTAINER_HEIGHT } from '@/theme/sizes';

/** Fades in the top bar while the large header picture scrolls out of view. Pass `scrollRef` to the scroll view. */
export const useAnimatedGraphicHeader = () => {
  const scrollRef = useAnimatedRef<ScrollView>();
  const scrollOffset = useScrollOffset(scrollRef);
  const opacityAnimStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), [50, GRAPHIC_HEADER_CONTAINER_HEIGHT / 2], [0, 1], Extrapolation.CLAMP),
  }));
  return { scrollRef, opacityAnimStyle };
};
