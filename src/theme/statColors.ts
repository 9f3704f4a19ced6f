import { PickScoreGroups } from '@/constants/games';
import {
  FOOTBALL_SCORE_SCALE,
  SCORES_SCALES,
  type FootballScoreScale,
  type QualityScale,
  BASKETBALL_AVERAGE_PLAYED_TIME_SCALE,
  TIME_PLAYED_DIFF_SCALE,
  PCT_3GC_SCALE,
  type OddsScale,
} from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import type { FootballCompetitionRecord } from '@/records/gameweeks';
import { getColorFromTheme, type ColorToken } from './themeColors';
import type { Themes } from './themes';

type Quality = 'Terrible' | 'VeryBad' | 'Bad' | 'AverageBad' | 'AverageGood' | 'Good' | 'VeryGood' | 'Excellent';
/**
 * Thresholds in ascending order, each with the quality of the values below it. Values at or above the last threshold
 * are excellent.
 */
type QualityBands<Scale> = readonly (readonly [keyof Scale, Quality])[];

const GAME_SCORE_BANDS: QualityBands<FootballScoreScale> = [
  ['terrible', 'Terrible'],
  ['bad', 'VeryBad'],
  ['averageBad', 'AverageBad'],
  ['averageGood', 'AverageGood'],
  ['good', 'Good'],
  ['best', 'VeryGood'],
];
const QUALITY_BANDS: QualityBands<QualityScale> = [
  ['worst', 'Terrible'],
  ['bad', 'Bad'],
  ['mediocre', 'AverageGood'],
  ['good', 'Good'],
  ['best', 'VeryGood'],
];

const BRIGHT_SUFFIX = 'QualityContainerBrightFixed';
const ON_BRIGHT_SUFFIX = 'OnBrightQualityContainer';
const DIM_SUFFIX = 'QualityContainerDimFixed';
const ON_DIM_SUFFIX = 'OnDimQualityContainerFixed';
const ON_SURFACE_SUFFIX = 'OnSurfaceContainer';
type TokenSuffix =
  | typeof BRIGHT_SUFFIX
  | typeof ON_BRIGHT_SUFFIX
  | typeof DIM_SUFFIX
  | typeof ON_DIM_SUFFIX
  | typeof ON_SURFACE_SUFFIX;

type Score = number | null | undefined;

const createColorGetter =
  <Scale extends Record<keyof Scale, number>>(
    bands: QualityBands<Scale>,
    tokenSuffix: TokenSuffix,
    fallbackToken: ColorToken,
  ) =>
  (score: Score, scale: Scale): ColorToken => {
    if (typeof score !== 'number' || Number.isNaN(score)) return fallbackToken;
    const quality = bands.find(([threshold]) => score < scale[threshold])?.[1] ?? 'Excellent';
    return `qualityScale${quality}${tokenSuffix}`;
  };

// Functions that return color tokens for a player's score in a football game. These scores are divided into seven
// bands.
export const getColorRefForGameScore = createColorGetter(GAME_SCORE_BANDS, BRIGHT_SUFFIX, 'surfaceContainerHighest');
export const getTextColorRefForGameScore = createColorGetter(GAME_SCORE_BANDS, ON_BRIGHT_SUFFIX, 'onSurfaceVariant');
export const getColorRefForGameScoreGraph = createColorGetter(GAME_SCORE_BANDS, BRIGHT_SUFFIX, 'outline');
export const getTextColorRefForGameScoreOnSurfaceContainer = createColorGetter(
  GAME_SCORE_BANDS,
  ON_SURFACE_SUFFIX,
  'onSurfaceVariant',
);

// Functions that return color tokens for most other scores, which are divided into six bands. There are tokens for
// bright and dim containers, for the text on them, and for text on a regular surface.
export const getColorRefBrightFixedFromScoreScale = createColorGetter(
  QUALITY_BANDS,
  BRIGHT_SUFFIX,
  'surfaceContainerHighest',
);
export const getTextColorRefBrightFixedFromScoreScale = createColorGetter(
  QUALITY_BANDS,
  ON_BRIGHT_SUFFIX,
  'onSurfaceVariant',
);
export const getColorRefDimFixedFromScoreScale = createColorGetter(
  QUALITY_BANDS,
  DIM_SUFFIX,
  'surfaceContainerHighest',
);
export const getTextColorRefDimFixedFromScoreScale = createColorGetter(
  QUALITY_BANDS,
  ON_DIM_SUFFIX,
  'onSurfaceVariant',
);
export const getTextColorRefOnSurfaceContainerFromScoreScale = createColorGetter(
  QUALITY_BANDS,
  ON_SURFACE_SUFFIX,
  'onSurfaceVariant',
);

/** Returns the color token for the background of a game score. */
export const getScoreColorRef = (score: Score, sport: Sports = Sports.VexaloFootball): ColorToken =>
  sport === Sports.VexaloFootball
    ? getColorRefForGameScore(score, FOOTBALL_SCORE_SCALE)
    : getColorRefBrightFixedFromScoreScale(score, SCORES_SCALES[sport]);

export const getTextScoreColorRef = (score: Score, sport: Sports = Sports.VexaloFootball): ColorToken =>
  sport === Sports.VexaloFootball
    ? getTextColorRefForGameScore(score, FOOTBALL_SCORE_SCALE)
    : getTextColorRefBrightFixedFromScoreScale(score, SCORES_SCALES[sport]);

/** Like `getScoreColorRef`, but returns a color value instead of a token, for elements that don't accept tokens. */
export const getScoreColorRefFromTheme = (score: Score, theme: Themes, sport?: Sports): string =>
  getColorFromTheme(getScoreColorRef(score, sport), theme);

/**
 * Returns the color value for a game in a score graph. Games without a score, which the player missed, are shown in a
 * neutral color.
 */
export const getColorRefForScoreGraph = (score: Score, theme: Themes, sport: Sports = Sports.VexaloFootball): string =>
  sport === Sports.VexaloFootball
    ? getColorFromTheme(getColorRefForGameScoreGraph(score, FOOTBALL_SCORE_SCALE), theme)
    : getScoreColorRefFromTheme(score, theme, sport);

export const getTextColorRefForScoreGraph = (
  score: Score,
  theme: Themes,
  sport: Sports = Sports.VexaloFootball,
): string =>
  sport === Sports.VexaloFootball
    ? getColorFromTheme(getTextColorRefForGameScoreOnSurfaceContainer(score, FOOTBALL_SCORE_SCALE), theme)
    : getScoreColorRefFromTheme(score, theme, sport);

/**
 * Bands for total scores. Unlike other scores, a total score that equals a threshold belongs to the lower band, except
 * at the highest threshold.
 */
const TOTAL_SCORE_BANDS = [
  ['worst', 'Terrible'],
  ['bad', 'Bad'],
  ['mediocre', 'AverageGood'],
  ['good', 'Good'],
] as const;

/** Returns the text color and the background color of a total score. */
export const getTotalScoreColorsRefsWithContrastDarker = (
  score: number | null | undefined,
  sport: Sports = Sports.VexaloFootball,
): [ColorToken, ColorToken] => {
  if (typeof score !== 'number' || Number.isNaN(score)) return ['onSurfaceVariant', 'surfaceContainerHighest'];
  const scale = SCORES_SCALES[sport];
  const topQuality = score < scale.best ? 'VeryGood' : 'Excellent';
  const quality = TOTAL_SCORE_BANDS.find(([threshold]) => score <= scale[threshold])?.[1] ?? topQuality;
  return [`qualityScale${quality}OnBrightQualityContainer`, `qualityScale${quality}QualityContainerBrightFixed`];
};

type Minutes = number | null | undefined;

/** Rates a playing time as short, medium or long. Missing minutes count as short. */
const getPlayingTimeLevel = (minutes: Minutes) => {
  const { short, medium } = BASKETBALL_AVERAGE_PLAYED_TIME_SCALE;
  if (minutes == null || minutes <= short) return 'Short';
  return minutes <= medium ? 'Medium' : 'Long';
};

export const getRealTimePlayedColorRef = (minutes: Minutes): ColorToken =>
  `time${getPlayingTimeLevel(minutes)}TimeContainerFixed`;
export const getRealTimePlayedTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getPlayingTimeLevel(minutes)}OnTimeContainerFixed`;
export const getRealTimePlayedTextColorRefOnSurface = (minutes: Minutes): ColorToken =>
  `time${getPlayingTimeLevel(minutes)}OnSurface`;

// Functions that return color tokens for an average playing time. Averages that are 0 or missing get neutral colors.
export const getPlayedTimeAverageColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedColorRef(minutes) : 'transparentInverseSurfaceLow';
export const getPlayedTimeAverageTextColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedTextColorRefOnSurface(minutes) : 'onSurfaceVariant';

/**
 * Rates the difference between the expected and the usual playing time in minutes. Returns the same levels as
 * `getPlayingTimeLevel` because both use the same colors.
 */
const getPlayingTimeDifferenceLevel = (minutes: Minutes) => {
  if (minutes == null || minutes < TIME_PLAYED_DIFF_SCALE.good) return 'Short';
  return minutes < TIME_PLAYED_DIFF_SCALE.best ? 'Medium' : 'Long';
};
export const getPlayingTimeDifferenceColorRef = (minutes: Minutes): ColorToken =>
  `time${getPlayingTimeDifferenceLevel(minutes)}TimeContainerFixed`;
export const getPlayingTimeDifferenceTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getPlayingTimeDifferenceLevel(minutes)}OnTimeContainerFixed`;

// Colors of a lineup's rank, depending on whether it wins a reward.
const REWARDED_RANK_COLOR_REF = 'qualityScaleVeryGoodOnSurfaceContainer';
const UNREWARDED_RANK_COLOR_REF = 'onSurfaceVariant';
const UNKNOWN = 'onSurface';

export const getRankColorRefSimple = (isRewarded: boolean): ColorToken =>
  isRewarded ? REWARDED_RANK_COLOR_REF : UNREWARDED_RANK_COLOR_REF;

type Division = Pick<FootballCompetitionRecord, 'PlaceThreshold1' | 'PlaceThreshold2'>;
const isRewardedPlace = (place: number, { PlaceThreshold1, PlaceThreshold2 }: Division) =>
  [PlaceThreshold1, PlaceThreshold2].some((threshold) => threshold != null && place <= threshold);

/**
 * Returns the color of a rank. Unlike `getRankAndPointsColors`, this function needs only one of the division's reward
 * thresholds.
 */
export const getRankColorRef = (division: Division | null | undefined, rank: number): ColorToken =>
  division ? getRankColorRefSimple(isRewardedPlace(rank, division)) : UNKNOWN;

/**
 * Returns the color of a lineup's rank, or a neutral color if a reward threshold of the division is missing.
 * `RewardType` determines whether the thresholds apply to the lineup's `Rank` or `Top`.
 */
export const getRankAndPointsColors = (
  division?: (Division & Pick<FootballCompetitionRecord, 'RewardType'>) | null,
  lineup?: { Rank: number; Top?: number } | null,
): { rankColorRef: ColorToken } => {
  if (!division || !lineup || division.PlaceThreshold1 == null || division.PlaceThreshold2 == null) {
    return { rankColorRef: UNKNOWN };
  }
  const placeByRewardType: Record<string, number | undefined> = {
    ranking: lineup.Rank,
    top: lineup.Top,
    top_and_score: lineup.Rank,
  };
  const place = placeByRewardType[division.RewardType ?? ''];
  return { rankColorRef: place === undefined ? UNKNOWN : getRankColorRefSimple(isRewardedPlace(place, division)) };
};

/** Returns the color of a basketball or baseball lineup's rank, depending on whether the lineup wins a card. */
export const getRankColorRefForUsSports = (reward: { scarcity?: string | null }): ColorToken =>
  getRankColorRefSimple(!!reward.scarcity);

const getOddsQuality = (probability: number, scale: OddsScale) => {
  if (probability <= scale.worst) return 'Terrible';
  if (probability <= scale.bad) return 'VeryBad';
  if (probability <= scale.mediocre) return 'Bad';
  if (probability <= scale.medium) return 'AverageGood';
  if (probability <= scale.good) return 'Good';
  return probability < scale.best ? 'VeryGood' : 'Excellent';
};

// Colors for probabilities in percent. Unlike a score, a probability that equals a threshold belongs to the lower band,
// except at the highest threshold.

/** Returns the color of the ring of a probability gauge. */
export const getOddsBackgroundColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getOddsQuality(probability, scale)}QualityContainerBrightFixed`;

/** Returns the color of the text in a probability gauge. */
export const getOddsTextColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getOddsQuality(probability, scale)}OnSurfaceContainer`
    : 'onSurfaceVariant';

// Rates the probability of conceding three or more goals. The scale is reversed because a low probability is good. A
// value that equals a threshold belongs to the better band, except at the worst threshold.
const getConcedingOddsQuality = (probability: number, scale: QualityScale) => {
  if (probability <= scale.best) return 'Excellent';
  if (probability <= scale.good) return 'VeryGood';
  if (probability <= scale.mediocre) return 'Good';
  if (probability <= scale.bad) return 'AverageGood';
  return probability < scale.worst ? 'Bad' : 'Terrible';
};
export const get3GCBackgroundColorRef = (probability?: number | null): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getConcedingOddsQuality(probability, PCT_3GC_SCALE)}QualityContainerBrightFixed`;
export const get3GCTextColorRef = (probability?: number | null): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getConcedingOddsQuality(probability, PCT_3GC_SCALE)}OnSurfaceContainer`
    : 'onSurfaceVariant';

/** Group that a pick score belongs to, such as "AA". `null` or `undefined` if there is no pick score. */
export type PickScoreGroup = string | null | undefined;

/** Gauge of each pick score group: the quality that determines its color, and the percentage to which it is filled. */
const PICK_SCORE_GAUGES = {
  [PickScoreGroups.AAA]: ['Excellent', 100],
  [PickScoreGroups.AA]: ['VeryGood', 88],
  [PickScoreGroups.A]: ['Good', 75],
  [PickScoreGroups.B]: ['AverageGood', 62],
  [PickScoreGroups.C]: ['AverageBad', 50],
  [PickScoreGroups.D]: ['Bad', 40],
  [PickScoreGroups.E]: ['VeryBad', 30],
  [PickScoreGroups.F]: ['Terrible', 20],
} as const;

const getPickScoreGauge = (group: PickScoreGroup) =>
  group && group in PICK_SCORE_GAUGES ? PICK_SCORE_GAUGES[group as keyof typeof PICK_SCORE_GAUGES] : null;

export const getPickScoreColorRef = (group: PickScoreGroup): ColorToken => {
  const gauge = getPickScoreGauge(group);
  return gauge ? `qualityScale${gauge[0]}QualityContainerBrightFixed` : 'surfaceContainerHighest';
};
export const getPickScoreTextColorRef = (group: PickScoreGroup): ColorToken => {
  const gauge = getPickScoreGauge(group);
  return gauge ? `qualityScale${gauge[0]}OnSurfaceContainer` : 'onSurfaceVariant';
};

/** Returns the dash offset with which the circle's stroke fills the half-circle gauge up to the group's level. */
export const getPickScoreStrokeDashOffset = (group: PickScoreGroup, circumference: number, halfCircumference: number) =>
  circumference - (halfCircumference * (getPickScoreGauge(group)?.[1] ?? 0)) / 100;
