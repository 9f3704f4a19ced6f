import { ReduceMotion, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

// A colour that fades in place is no motion: whoever asked for less of it still sees what the finger met.
const TIMING = { duration: 200, reduceMotion: ReduceMotion.Never };

/** Runs from 0 to 1 and back in 400 ms, however long the finger stays. */
export const usePulse = () => {
  const progress = useSharedValue(0);
  return { progress, onPressIn: () => progress.set(withSequence(withTiming(1, TIMING), withTiming(0, TIMING))) };
};
