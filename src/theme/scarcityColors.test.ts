import { Rarities } from '@/constants/scarcities';
import { getScarcityCardIcon } from '@/utils/scarcities';
import * as colors from './scarcityColors';

test.each([
  [undefined, 'common', 'common', 'CommonCard'],
  ['Limited', 'limited', 'limited', 'LimitedCard'],
  ['SUPER RARE', 'superRare', 'superRare', 'SuperRareCard'],
  ['superRare', 'superRare', 'superRare', 'SuperRareCard'],
  ['super_rare', 'rare', 'rare', 'SuperRareCard'],
  ['rare_pro', 'rare', 'rare', 'RareCard'],
  ['mix', 'common', 'common', 'MultiCard'],
  ['CUSTOM SERIES', 'multi', 'common', 'MultiCard'],
  ['customSeries', 'multi', 'common', 'MultiCard'],
  ['gold', 'common', 'common', 'CommonCard'],
])('returns the colors and the icon of a card labeled %s', (label, prefix, transparentPrefix, icon) => {
  expect(colors.getScarcityColorRef(label)).toBe(`${prefix}OnSurfaceContainer`);
  expect(colors.getScarcityTransparentContainersRefs(label)).toBe(`${transparentPrefix}ContainerTransparent`);
  expect(getScarcityCardIcon(label)).toBe(icon);
});

test("uses the colors of a competition's rarity unless a scarcity is given", () => {
  expect(colors.getRarityColorRef(Rarities.SuperRare)).toBe('superRareOnSurfaceContainer');
  expect(colors.getRarityChartColorRefs(Rarities.Mix).colorRef).toBe('graphicChartsMulti');
  expect(colors.getScarcityDotGradientColorsRefs('', Rarities.Unique).startColorRef).toBe('uniqueLinearStart');
  expect(colors.getScarcityDotGradientColorsRefs('LIMITED', Rarities.Unique).startColorRef).toBe('limitedLinearStart');
});
