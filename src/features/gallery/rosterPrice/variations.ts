import type { Locales } from '@/constants/locales';
import type { ColorRef } from '@/theme/themeColors';
import { localizeNumberWithDecimals } from '@/utils/numbers';

// Format and color for changes in a card's value, in percent. A change that rounds to zero keeps its arrow and color.

export const getVariationString = (variation: number | undefined | null, locale: Locales): string => {
  if (variation === undefined || variation === null) return '---';
  const arrow = variation < 0 ? '↓ ' : variation > 0 ? '↑ ' : '';
  return `${arrow}${localizeNumberWithDecimals(variation, locale, 1)}%`;
};

export const getVariationColorRef = (variation: number | undefined | null): ColorRef => {
  if (!variation) return 'onSurface';
  return variation < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'qualityScaleVeryGoodOnSurfaceContainer';
};
