import type { ScrollView } from 'react-native';
import { Extrapolation, interpolate, useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated';
import { GRAPHIC_HEADER_CONTAINER_HEIGHT } from '@/theme/sizes';

/** Fades a top bar in while the large picture below it scrolls away. `scrollRef` is for what scrolls. */
export const useAnimatedGraphicHeader = () => {
  const scrollRef = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(scrollRef);
  const opacityAnimStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [50, GRAPHIC_HEADER_CONTAINER_HEIGHT / 2], [0, 1], Extrapolation.CLAMP),
  }));
  return { scrollRef, opacityAnimStyle };
};
