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
} from './figureColors';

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

test.each([
  [undefined, 'surfaceContainerHighest'],
  [0, 'qualityScaleTerribleQualityContainerBrightFixed'],
  [10, 'qualityScaleBadQualityContainerBrightFixed'],
  [40.1, 'qualityScaleVeryGoodQualityContainerBrightFixed'],
  [60, 'qualityScaleExcellentQualityContainerBrightFixed'],
])('a basketball total of %s lies on %s', (score, background) => {
  expect(getTotalScoreColorsRefsWithContrastDarker(score, Sports.VexaloBasketball)[1]).toBe(background);
});

test.each([
  [undefined, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [0, 'transparentInverseSurfaceLow', 'timeShortOnSurface'],
  [15, 'timeShortTimeContainerFixed', 'timeShortOnSurface'],
  [15.5, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30, 'timeMediumTimeContainerFixed', 'timeMediumOnSurface'],
  [30.1, 'timeLongTimeContainerFixed', 'timeLongOnSurface'],
])('%s minutes', (minutes, average, text) => {
  expect([getPlayedTimeAverageColorRef(minutes), getRealTimePlayedTextColorRefOnSurface(minutes)]).toEqual([
    average,
    text,
  ]);
});

const REWARDED = 'qualityScaleVeryGoodOnSurfaceContainer';
const places = { PlaceThreshold1: 100, PlaceThreshold2: 10 };

test.each([
  [{ ...places, RewardType: 'ranking' }, 100, REWARDED],
  [{ ...places, RewardType: 'ranking' }, 101, 'onSurfaceVariant'],
  [{ ...places, RewardType: 'top_and_score' }, 10, REWARDED],
  [{ ...places, RewardType: 'top' }, 1, 'onSurfaceVariant'], // its `Top` counts
  [{ ...places, RewardType: 'lottery' }, 1, 'onSurface'],
  [{ ...places, PlaceThreshold2: null, RewardType: 'ranking' }, 1, 'onSurface'],
  [undefined, 1, 'onSurface'],
])('%j gives rank %s the colour %s', (division, Rank, rankColorRef) => {
  expect(getRankAndPointsColors(division, { Rank, Top: 500 })).toEqual({ rankColorRef });
});

test('elsewhere one known place is enough, and a card in other sports', () => {
  const division = { PlaceThreshold1: 1000, PlaceThreshold2: null };
  expect([1000, 1001].map((rank) => getRankColorRef(division, rank))).toEqual([REWARDED, 'onSurfaceVariant']);
  expect(getRankColorRef(null, 1)).toBe('onSurface');
  expect(['limited', '', null].map((scarcity) => getRankColorRefForUsSports({ scarcity }))).toEqual([
    REWARDED,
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
