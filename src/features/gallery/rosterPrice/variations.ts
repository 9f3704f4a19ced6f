import type { Locales } from '@/constants/locales';
import type { ColorRef } from '@/theme/themeColors';
import { localizeNumberWithDecimals } from '@/utils/numbers';

// How a card's worth has changed, in per cent. Arrow and colour tell also of what rounds to nothing.

export const getVariationString = (variation: number | undefined | null, locale: Locales): string => {
  if (variation === undefined || variation === null) return '---';
  const arrow = variation < 0 ? '↓ ' : variation > 0 ? '↑ ' : '';
  return `${arrow}${localizeNumberWithDecimals(variation, locale, 1)}%`;
};

export const getVariationColorRef = (variation: number | undefined | null): ColorRef => {
  if (!variation) return 'onSurface';
  return variation < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'qualityScaleVeryGoodOnSurfaceContainer';
};
