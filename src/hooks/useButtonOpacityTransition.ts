import { useAnimatedStyle } from 'react-native-reanimated';
import { usePulse } from './usePulse';

export const useButtonOpacityTransition = () => {
  const { progress, onPressIn } = usePulse();
  const animatedStyle = useAnimatedStyle(() => ({ opacity: 1 - 0.3 * progress.get() }));
  return { animatedStyle, onPressIn };
};
