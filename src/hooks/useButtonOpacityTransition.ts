import { useAnimatedStyle } from 'react-native-reanimated';
import { usePressAnimation } from './usePressAnimation';

export const useButtonOpacityTransition = () => {
  const { progress, onPressIn } = usePressAnimation();
  const animatedStyle = useAnimatedStyle(() => ({ opacity: 1 - 0.3 * progress.get() }));
  return { animatedStyle, onPressIn };
};
