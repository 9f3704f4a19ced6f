import { Locales } from '@/constants/locales';
import { getVariationColorRef, getVariationString } from './variations';

const DECREASE_COLOR_REF = 'qualityScaleVeryBadOnSurfaceContainer';
const INCREASE_COLOR_REF = 'qualityScaleVeryGoodOnSurfaceContainer';

test.each([
  [-2.345, '↓ -2.3%', DECREASE_COLOR_REF],
  [-0.04, '↓ 0%', DECREASE_COLOR_REF],
  [0, '0%', 'onSurface'],
  [12.36, '↑ 12.4%', INCREASE_COLOR_REF],
  [undefined, '---', 'onSurface'],
])('formats a change of %p as "%s"', (variation, text, colorRef) => {
  expect(getVariationString(variation, Locales.enGb)).toBe(text);
  expect(getVariationColorRef(variation)).toBe(colorRef);
});
