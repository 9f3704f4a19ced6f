import type { TextProps } from 'react-native';
import type { FONT_FACES } from '@/platform/fontFaces';
import { isVerySmallDevice } from './sizes';

/** Names of the font families. Each has a fixed weight, so texts don't need a `fontWeight`. */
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

const getFontSize = (narrow: number, regular: number) => (isVerySmallDevice ? narrow : regular);

/** Font sizes for text that must shrink on narrow phones. `xxxl` stands for a different size than in `sizes`. */
const fitSizes = {
  xxxxs: getFontSize(4, 6),
  xxxs: getFontSize(6, 8),
  xxs: getFontSize(8, 10),
  xs: getFontSize(10, 12),
  s: getFontSize(12, 14),
  m: getFontSize(14, 16),
  l: getFontSize(16, 18),
  xl: getFontSize(18, 20),
  xxl: getFontSize(22, 24),
  xxxl: getFontSize(24, 28),
  xxxxl: getFontSize(30, 36),
};

const iconSizes = { xs: 16, s: 20, m: 24, l: 30, xl: 36, xxl: 48 } as const;

export const fonts = { families, sizes, fitSizes, iconSizes };

// Props that limit text to one or two lines.
/** Limits text to one line and shrinks it until it fits. */
export const singleLine = { numberOfLines: 1, adjustsFontSizeToFit: true } satisfies TextProps;
/**
 * Like `singleLine`, but allows two lines if the text contains a space. A single word stays on one line, because a
 * second line would split it.
 */
export const getTwoLineProps = (text = '') => ({ ...singleLine, numberOfLines: text.trim().includes(' ') ? 2 : 1 });
/** Limits text to one line and cuts off the end instead of shrinking it. */
export const singleLineCropped = { numberOfLines: 1, ellipsizeMode: 'tail' } satisfies TextProps;
