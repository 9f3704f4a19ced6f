import { FOOTBALL_SCORE_SCALE, SCORES_SCALES } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import {
  getColorRefDimFixedFromScoreScale,
  getColorRefForGameScoreGraph,
  getScoreColorRef,
  getTextScoreColorRef,
} from './scoreColors';

const { VexaloFootball, VexaloBasketball, VexaloBaseball, All } = Sports;

test.each([
  [14.9, VexaloFootball, 'Terrible'],
  [15, VexaloFootball, 'VeryBad'],
  [0, VexaloFootball, 'Terrible'],
  [80, VexaloFootball, 'VeryGood'],
  [100, VexaloFootball, 'Excellent'],
  [80, All, 'Excellent'],
  [0, VexaloBasketball, 'Bad'],
  [59.9, VexaloBasketball, 'VeryGood'],
  [-1.5, VexaloBaseball, 'Terrible'],
  [-1, VexaloBaseball, 'Bad'],
])('a game score of %s in %s is %s', (score, sport, quality) => {
  expect(getScoreColorRef(score, sport)).toBe(`qualityScale${quality}QualityContainerBrightFixed`);
  expect(getTextScoreColorRef(score, sport)).toBe(`qualityScale${quality}OnBrightQualityContainer`);
});

test('a football average of 80 is excellent, and no score is neutral', () => {
  const averages = SCORES_SCALES[VexaloFootball];
  expect(getColorRefDimFixedFromScoreScale(80, averages)).toBe('qualityScaleExcellentQualityContainerDimFixed');
  expect(getColorRefDimFixedFromScoreScale(Number.NaN, averages)).toBe('surfaceContainerHighest');
  expect(getScoreColorRef(null)).toBe('surfaceContainerHighest');
  expect(getColorRefForGameScoreGraph(undefined, FOOTBALL_SCORE_SCALE)).toBe('outline');
});
