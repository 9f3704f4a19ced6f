import { ReduceMotion, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

// Also runs if the user prefers reduced motion, because a color fade isn't motion and shows what was tapped.
const TIMING_CONFIG = { duration: 200, reduceMotion: ReduceMotion.Never };

/** Animates `progress` from 0 to 1 and back in 400 ms, however long the touch lasts. */
export const usePulse = () => {
  const progress = useSharedValue(0);
  return {
    progress,
    onPressIn: () => progress.set(withSequence(withTiming(1, TIMING_CONFIG), withTiming(0, TIMING_CONFIG))),
  };
};
