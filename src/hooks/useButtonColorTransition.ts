import { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { usePressAnimation } from './usePressAnimation';

/** Fades the background to the pressed color and back. Expects color values, not names of theme colors. */
export const useButtonColorTransition = (backgroundColor: string, pressedBackgroundColor: string) => {
  const { progress, onPressIn } = usePressAnimation();
  const animatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [backgroundColor, pressedBackgroundColor]),
  }));
  return { animatedStyle, onPressIn };
};
