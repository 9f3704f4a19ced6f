import { Locales } from '@/constants/locales';
import { getVariationColorRef, getVariationString } from './variations';

const BAD = 'qualityScaleVeryBadOnSurfaceContainer';
const GOOD = 'qualityScaleVeryGoodOnSurfaceContainer';

test.each([
  [-2.345, '↓ -2.3%', BAD],
  [-0.04, '↓ 0%', BAD],
  [0, '0%', 'onSurface'],
  [12.36, '↑ 12.4%', GOOD],
  [undefined, '---', 'onSurface'],
])('a change of %p reads "%s"', (variation, text, colorRef) => {
  expect(getVariationString(variation, Locales.enGb)).toBe(text);
  expect(getVariationColorRef(variation)).toBe(colorRef);
});
