import { Sports } from '@/constants/sports';
import { getTotalScoreColorsRefsWithContrastDarker } from './totalScoreColors';

test.each([
  [undefined, 'surfaceContainerHighest'],
  [0, 'qualityScaleTerribleQualityContainerBrightFixed'],
  [10, 'qualityScaleBadQualityContainerBrightFixed'],
  [40.1, 'qualityScaleVeryGoodQualityContainerBrightFixed'],
  [60, 'qualityScaleExcellentQualityContainerBrightFixed'],
])('a basketball total of %s lies on %s', (score, background) => {
  expect(getTotalScoreColorsRefsWithContrastDarker(score, Sports.VexaloBasketball)[1]).toBe(background);
});
