import { useState } from 'react';
import { css } from 'react-native-reanimated';
import { getColorFromTheme } from '@/theme/themeColors';
import { Themes } from '@/theme/themes';
import { useSafeTheme } from './useSafeTheme';

export const ANIMATION_DURATION = 600;
/** Maximum random delay before a skeleton starts to pulse, so that neighboring skeletons aren't in sync. */
export const ANIMATION_RANDOMIZATION_MS = 2000;
// Opacity range of skeletons on an inverse background.
export const MIN_OPACITY = 0.1;
export const MAX_OPACITY = 0.15;

const createPulseStyle = (theme: Themes) => ({
  backgroundColor: getColorFromTheme('skeletonFrom', theme),
  animationName: css.keyframes({
    from: { backgroundColor: getColorFromTheme('skeletonFrom', theme) },
    to: { backgroundColor: getColorFromTheme('skeletonTo', theme) },
  }),
});
const PULSE_STYLES = { [Themes.dark]: createPulseStyle(Themes.dark), [Themes.light]: createPulseStyle(Themes.light) };
const INVERSE_PULSE_STYLE = {
  opacity: MIN_OPACITY,
  animationName: css.keyframes({ from: { opacity: MIN_OPACITY }, to: { opacity: MAX_OPACITY } }),
};

/** Returns a pulsing style for a skeleton's `Animated.View`. The animation doesn't run on the JavaScript thread. */
export const useSkeletonAnimatedStyle = (onInverse = false) => {
  const theme = useSafeTheme();
  const [animationDelay] = useState(() => Math.random() * ANIMATION_RANDOMIZATION_MS);
  return {
    ...(onInverse
      ? { ...INVERSE_PULSE_STYLE, backgroundColor: getColorFromTheme('surface', theme) }
      : PULSE_STYLES[theme]),
    animationDelay,
    animationDirection: 'alternate',
    animationDuration: ANIMATION_DURATION,
    animationIterationCount: 'infinite',
  } as const;
};
