import { useState } from 'react';
import { css } from 'react-native-reanimated';
import { getColorFromTheme } from '@/theme/themeColors';
import { Themes } from '@/theme/themes';
import { useSafeTheme } from './useSafeTheme';

export const ANIMATION_DURATION = 600;
/** Neighbours pulse out of step: each starts after a delay of its own, up to this long. */
export const ANIMATION_RANDOMIZATION_MS = 2000;
// Of a pulse on an inverse background.
export const MIN_OPACITY = 0.1;
export const MAX_OPACITY = 0.15;

const between = (theme: Themes) => ({
  backgroundColor: getColorFromTheme('skeletonFrom', theme),
  animationName: css.keyframes({
    from: { backgroundColor: getColorFromTheme('skeletonFrom', theme) },
    to: { backgroundColor: getColorFromTheme('skeletonTo', theme) },
  }),
});
const COLORS = { [Themes.dark]: between(Themes.dark), [Themes.light]: between(Themes.light) };
const OPACITIES = {
  opacity: MIN_OPACITY,
  animationName: css.keyframes({ from: { opacity: MIN_OPACITY }, to: { opacity: MAX_OPACITY } }),
};

/** The pulse of what stands in for content, for an `Animated.View`. It runs without the app's own thread. */
export const useSkeletonAnimatedStyle = (onInverse = false) => {
  const theme = useSafeTheme();
  const [animationDelay] = useState(() => Math.random() * ANIMATION_RANDOMIZATION_MS);
  return {
    ...(onInverse ? { ...OPACITIES, backgroundColor: getColorFromTheme('surface', theme) } : COLORS[theme]),
    animationDelay,
    animationDirection: 'alternate',
    animationDuration: ANIMATION_DURATION,
    animationIterationCount: 'infinite',
  } as const;
};
