import { isIos } from '@/platform/operatingSystem';
import { colors } from './colors';

export const SPACING = { xxxs: 2, xxs: 4, xs: 6, s: 8, m: 12, l: 16, xl: 24, xxl: 28, xxxl: 36 } as const;

export const BORDER_RADIUS = {
  xxxs: 2,
  'extra-small': 4,
  xs: 6,
  small: 8,
  medium: 12,
  large: 16,
  xxl: 24,
  xxxl: 32,
  halfCircle: 50,
  /** Makes everything round that is up to 360 wide. */
  fullCircle: 180,
} as const;

/** How much of a touchable's content is left while a finger is on it; `middle`, unless something speaks against it. */
export const ACTIVE_OPACITIES = { absent: 1, light: 0.8, middle: 0.5, strong: 0.2 } as const;
export const DISABLED_OPACITY = 0.4;

export const BLUR_INTENSITY = { veryLight: isIos ? 15 : 5, light: isIos ? 25 : 15, middle: 50, strong: 75 };

const shadow = (elevation: number, distance: number, shadowOpacity: number, shadowRadius: number) => ({
  elevation,
  shadowColor: colors.black,
  shadowOffset: { width: distance, height: distance },
  shadowOpacity,
  shadowRadius,
});

/** To spread into a style. */
export const ELEVATIONS = {
  xs: shadow(2, 1, 0.8, 5),
  small: shadow(2, 1, 0.1, 3),
  medium: shadow(7, 2, 0.3, 10),
  none: { elevation: 0, shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, shadowRadius: 0 },
};
export const TEXT_ELEVATIONS = {
  small: { textShadowColor: 'rgba(0, 0, 0, 0.30)', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
};

// What small controls feel around them.
/** What a finger needs, in points. */
const SMALLEST_TARGET = 44;
/** For a button that looks smaller than a finger needs it. */
export const getHitSlop = (length: number) => Math.max(0, (SMALLEST_TARGET - length) / 2);
export const HIT_SLOP_PLUS_TEN = { top: 10, bottom: 10, left: 10, right: 10 };
export const HIT_SLOP_PLUS_TWENTY = { top: 20, bottom: 20, left: 20, right: 20 };
