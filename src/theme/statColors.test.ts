import { FOOTBALL_SCORE_SCALE, SCORES_SCALES, PCT_CS_SCALE, PCT_WIN_SCALE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import {
  getColorRefDimFixedFromScoreScale,
  getColorRefForGameScoreGraph,
  getScoreColorRef,
  getTextScoreColorRef,
  getTotalScoreColorsRefsWithContrastDarker,
  getPlayedTimeAverageColorRef,
  getRealTimePlayedTextColorRefOnSurface,
  getRankAndPointsColors,
  getRankColorRef,
  getRankColorRefForUsSports,
  get3GCBackgroundColorRef,
  getOddsBackgroundColorRef,
  getOddsTextColorRef,
} from './statColors';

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
])('rates a game score of %s in %s as %s', (score, sport, quality) => {
  expect(getScoreColorRef(score, sport)).toBe(`qualityScale${quality}QualityContainerBrightFixed`);
  expect(getTextScoreColorRef(score, sport)).toBe(`qualityScale${quality}OnBrightQualityContainer`);
});

test('rates a football average of 80 as excellent and shows a missing score in neutral colors', () => {
  const averages = SCORES_SCALES[VexaloFootball];
  expect(getColorRefDimFixedFromScoreScale(80, averages)).toBe('qualityScaleExcellentQualityContainerDimFixed');
  expect(getColorRefDimFixedFromScoreScale(Number.NaN, averages)).toBe('surfaceContainerHighest');
  expect(getScoreColorRef(null)).toBe('surfaceContainerHighest');
  expect(getColorRefForGameScoreGraph(undefined, FOOTBALL_SCORE_SCALE)).toBe('outline');
});

test.each([
  [undefined, 'surfaceContainerHighest'],
  [0, 'qualityScaleTerribleQualityContainerBrightFixed'],
  [10, 'qualityScaleBadQualityContainerBrightFixed'],
  [40.1, 'qualityScaleVeryGoodQualityContainerBrightFixed'],
  [60, 'qualityScaleExcellentQualityContainerBrightFixed'],
])('shows a basketball total of %s on the background %s', (score, backgroundColorRef) => {
  expect(getTotalScoreColorsRefsWithContrastDarker(score, Sports.VexaloBasketball)[1]).toBe(backgroundColorRef);
});

test.each([
  [undefined, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [0, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [15, 'timeShortTimeContainerFixed', 'timeShortOnSurface'],
  [15.5, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30.1, 'timeLongTimeContainerFixed', 'timeLongOnSurface'],
])('returns the colors for %s minutes', (minutes, averageColorRef, textColorRef) => {
  expect([getPlayedTimeAverageColorRef(minutes), getRealTimePlayedTextColorRefOnSurface(minutes)]).toEqual([
    averageColorRef,
    textColorRef,
  ]);
});

const REWARDED_RANK_COLOR_REF = 'qualityScaleVeryGoodOnSurfaceContainer';
const thresholds = { PlaceThreshold1: 100, PlaceThreshold2: 10 };

test.each([
  [{ ...thresholds, RewardType: 'ranking' }, 100, REWARDED_RANK_COLOR_REF],
  [{ ...thresholds, RewardType: 'ranking' }, 101, 'onSurfaceVariant'],
  [{ ...thresholds, RewardType: 'top_and_score' }, 10, REWARDED_RANK_COLOR_REF],
  [{ ...thresholds, RewardType: 'top' }, 1, 'onSurfaceVariant'], // uses `Top` instead of the rank
  [{ ...thresholds, RewardType: 'lottery' }, 1, 'onSurface'],
  [{ ...thresholds, PlaceThreshold2: null, RewardType: 'ranking' }, 1, 'onSurface'],
  [undefined, 1, 'onSurface'],
])('with the division %j, colors rank %s as %s', (division, Rank, rankColorRef) => {
  expect(getRankAndPointsColors(division, { Rank, Top: 500 })).toEqual({ rankColorRef });
});

test('colors a rank by the only known threshold or, in basketball and baseball, by the card won', () => {
  const division = { PlaceThreshold1: 1000, PlaceThreshold2: null };
  expect([1000, 1001].map((rank) => getRankColorRef(division, rank))).toEqual([
    REWARDED_RANK_COLOR_REF,
    'onSurfaceVariant',
  ]);
  expect(getRankColorRef(null, 1)).toBe('onSurface');
  expect(['limited', '', null].map((scarcity) => getRankColorRefForUsSports({ scarcity }))).toEqual([
    REWARDED_RANK_COLOR_REF,
    'onSurfaceVariant',
    'onSurfaceVariant',
  ]);
});

test.each([
  [20, PCT_WIN_SCALE, 'Terrible'],
  [20.1, PCT_WIN_SCALE, 'VeryBad'],
  [60, PCT_WIN_SCALE, 'Good'],
  [69.6, PCT_WIN_SCALE, 'VeryGood'],
  [70, PCT_WIN_SCALE, 'Excellent'],
  [30, PCT_CS_SCALE, 'Bad'],
  [60, PCT_CS_SCALE, 'Excellent'],
])('uses the same rating for the ring and the text of a %s percent chance', (percent, scale, quality) => {
  expect(getOddsBackgroundColorRef(percent, scale)).toBe(`qualityScale${quality}QualityContainerBrightFixed`);
  expect(getOddsTextColorRef(percent, scale)).toBe(`qualityScale${quality}OnSurfaceContainer`);
});

test('colors the ring but not the text of a 0 percent chance, and shows an unknown chance in neutral colors', () => {
  expect(getOddsBackgroundColorRef(0, PCT_WIN_SCALE)).toBe('qualityScaleTerribleQualityContainerBrightFixed');
  expect(getOddsTextColorRef(0, PCT_WIN_SCALE)).toBe('onSurfaceVariant');
  expect(getOddsBackgroundColorRef(undefined, PCT_WIN_SCALE)).toBe('surfaceContainerHighest');
  expect(getOddsTextColorRef(undefined, PCT_WIN_SCALE)).toBe('onSurfaceVariant');
});

test('rates a lower chance of conceding three goals as better', () => {
  const qualities = [4, 5, 5.1, 10, 20, 30, 39, 40].map((percent) =>
    get3GCBackgroundColorRef(percent).replace(/qualityScale|QualityContainerBrightFixed/g, ''),
  );
  expect(qualities.join()).toBe('Excellent,Excellent,VeryGood,VeryGood,Good,AverageGood,Bad,Terrible');
});
