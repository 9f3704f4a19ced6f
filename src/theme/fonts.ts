import type { TextProps } from 'react-native';
import type { FONT_FACES } from '@/platform/fontFaces';
import { isVerySmallDevice } from './sizes';

/** A face carries its weight: no text sets one. */
const families = {
  interRegular: 'interRegular',
  interMedium: 'interMedium',
  interSemiBold: 'interSemiBold',
  interBold: 'interBold',
  poppinsBold: 'poppinsBold',
  poppinsRegular: 'poppinsRegular',
  poppinsSemiBold: 'poppinsSemiBold',
  poppinsMedium: 'poppinsMedium',
} as const satisfies { [Family in keyof typeof FONT_FACES]: Family };

const sizes = {
  xxxxs: 6,
  xxxs: 8,
  xxs: 10,
  xs: 12,
  s: 14,
  m: 16,
  l: 18,
  xl: 20,
  xxl: 24,
  xxxl: 26,
  '4xl': 28,
  '5xl': 32,
  '6xl': 40,
  '7xl': 48,
  '8xl': 60,
} as const;

const fit = (narrow: number, other: number) => (isVerySmallDevice ? narrow : other);

/** For texts that must shrink on narrow phones. This scale has steps of its own: its `xxxl` is no `sizes.xxxl`. */
const fitSizes = {
  xxxxs: fit(4, 6),
  xxxs: fit(6, 8),
  xxs: fit(8, 10),
  xs: fit(10, 12),
  s: fit(12, 14),
  m: fit(14, 16),
  l: fit(16, 18),
  xl: fit(18, 20),
  xxl: fit(22, 24),
  xxxl: fit(24, 28),
  xxxxl: fit(30, 36),
};

const iconSizes = { xs: 16, s: 20, m: 24, l: 30, xl: 36, xxl: 48 } as const;

export const fonts = { families, sizes, fitSizes, iconSizes };

// To spread into a text that must stay on one line.
/** The whole text shows, in letters as small as that takes. */
export const singleLine = { numberOfLines: 1, adjustsFontSizeToFit: true } satisfies TextProps;
/** The same on up to two lines, where it has a blank to break at: a single word would be broken in two. */
export const twoLines = (text = '') => ({ ...singleLine, numberOfLines: text.trim().includes(' ') ? 2 : 1 });
/** The letters keep their size, the end is cut. */
export const singleLineCropped = { numberOfLines: 1, ellipsizeMode: 'tail' } satisfies TextProps;
