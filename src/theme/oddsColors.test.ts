import { PCT_CS_SCALE, PCT_WIN_SCALE } from '@/constants/scoreScales';
import { get3GCBackgroundColorRef, getOddsBackgroundColorRef, getOddsTextColorRef } from './oddsColors';

test.each([
  [20, PCT_WIN_SCALE, 'Terrible'],
  [20.1, PCT_WIN_SCALE, 'VeryBad'],
  [60, PCT_WIN_SCALE, 'Good'],
  [69.6, PCT_WIN_SCALE, 'VeryGood'],
  [70, PCT_WIN_SCALE, 'Excellent'],
  [30, PCT_CS_SCALE, 'Bad'],
  [60, PCT_CS_SCALE, 'Excellent'],
])('a chance of %s per cent has its colours', (chance, scale, quality) => {
  expect(getOddsBackgroundColorRef(chance, scale)).toBe(`qualityScale${quality}QualityContainerBrightFixed`);
  expect(getOddsTextColorRef(chance, scale)).toBe(`qualityScale${quality}OnSurfaceContainer`);
});

test('no chance has a ring but a neutral text; an unknown one is neutral', () => {
  expect(getOddsBackgroundColorRef(0, PCT_WIN_SCALE)).toBe('qualityScaleTerribleQualityContainerBrightFixed');
  expect(getOddsTextColorRef(0, PCT_WIN_SCALE)).toBe('onSurfaceVariant');
  expect(getOddsBackgroundColorRef(undefined, PCT_WIN_SCALE)).toBe('surfaceContainerHighest');
  expect(getOddsTextColorRef(undefined, PCT_WIN_SCALE)).toBe('onSurfaceVariant');
});

test('the fewer chances to concede three goals, the better', () => {
  const qualities = [4, 5, 5.1, 10, 20, 30, 39, 40].map((chance) =>
    get3GCBackgroundColorRef(chance).replace(/qualityScale|QualityContainerBrightFixed/g, ''),
  );
  expect(qualities.join()).toBe('Excellent,Excellent,VeryGood,VeryGood,Good,AverageGood,Bad,Terrible');
});
