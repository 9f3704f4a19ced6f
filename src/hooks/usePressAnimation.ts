import { ReduceMotion, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

// The fade also runs if the user prefers reduced motion, because nothing moves and it shows what was tapped.
const TIMING_CONFIG = { duration: 200, reduceMotion: ReduceMotion.Never };

/**
 * Returns an `onPressIn` handler that animates `progress` from 0 to 1 and back in 400 ms, however long the touch lasts.
 */
export const usePressAnimation = () => {
  const progress = useSharedValue(0);
  return {
    progress,
    onPressIn: () => progress.set(withSequence(withTiming(1, TIMING_CONFIG), withTiming(0, TIMING_CONFIG))),
  };
};
