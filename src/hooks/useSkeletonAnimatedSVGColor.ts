import { useEffect } from 'react';
import {
  interpolateColor,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { ANIMATION_DURATION, ANIMATION_RANDOMIZATION_MS } from './useSkeletonAnimatedStyle';
import { useThemeColor } from './useThemeColor';

/** The pulse of `useSkeletonAnimatedStyle` for what is drawn: the `animatedProps` of an animated shape. */
const useSkeletonAnimatedSVGColor = (property: 'fill' | 'stroke') => {
  const colors = [useThemeColor('skeletonFrom'), useThemeColor('skeletonTo')];
  const progress = useSharedValue(0);
  useEffect(() => {
    const step = withTiming(1, { duration: ANIMATION_DURATION });
    progress.set(withDelay(Math.random() * ANIMATION_RANDOMIZATION_MS, withRepeat(step, -1, true)));
  }, [progress]);
  return useAnimatedProps(() => ({ [property]: interpolateColor(progress.get(), [0, 1], colors) }));
};

export const useSkeletonAnimatedSVGFillColor = () => useSkeletonAnimatedSVGColor('fill');
export const useSkeletonAnimatedSVGStrokeColor = () => useSkeletonAnimatedSVGColor('stroke');
