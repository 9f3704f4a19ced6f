import { PickScoreGroups } from '@/constants/games';
import {
  FOOTBALL_SCORE_SCALE,
  SCORES_SCALES,
  type GameScoreScale,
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
/** Each threshold with the quality of what lies below it, from the lowest up. The rest is excellent. */
type Bands<Scale> = readonly (readonly [keyof Scale, Quality])[];

const GAME_SCORE_BANDS: Bands<GameScoreScale> = [
  ['terrible', 'Terrible'],
  ['bad', 'VeryBad'],
  ['averageBad', 'AverageBad'],
  ['averageGood', 'AverageGood'],
  ['good', 'Good'],
  ['best', 'VeryGood'],
];
const QUALITY_BANDS: Bands<QualityScale> = [
  ['worst', 'Terrible'],
  ['bad', 'Bad'],
  ['mediocre', 'AverageGood'],
  ['good', 'Good'],
  ['best', 'VeryGood'],
];

const BRIGHT = 'QualityContainerBrightFixed';
const ON_BRIGHT = 'OnBrightQualityContainer';
const DIM = 'QualityContainerDimFixed';
const ON_DIM = 'OnDimQualityContainerFixed';
const ON_SURFACE = 'OnSurfaceContainer';
type Use = typeof BRIGHT | typeof ON_BRIGHT | typeof DIM | typeof ON_DIM | typeof ON_SURFACE;

type Score = number | null | undefined;

const colorsFor =
  <Scale extends Record<keyof Scale, number>>(bands: Bands<Scale>, use: Use, withoutScore: ColorToken) =>
  (score: Score, scale: Scale): ColorToken => {
    if (typeof score !== 'number' || Number.isNaN(score)) return withoutScore;
    const quality = bands.find(([threshold]) => score < scale[threshold])?.[1] ?? 'Excellent';
    return `qualityScale${quality}${use}`;
  };

// Football game scores, in seven bands.
export const getColorRefForGameScore = colorsFor(GAME_SCORE_BANDS, BRIGHT, 'surfaceContainerHighest');
export const getTextColorRefForGameScore = colorsFor(GAME_SCORE_BANDS, ON_BRIGHT, 'onSurfaceVariant');
export const getColorRefForGameScoreGraph = colorsFor(GAME_SCORE_BANDS, BRIGHT, 'outline');
export const getTextColorRefForGameScoreOnSurfaceContainer = colorsFor(
  GAME_SCORE_BANDS,
  ON_SURFACE,
  'onSurfaceVariant',
);

// Everything else, in six bands: a bright chip and its text, a dim badge and its text, text on an ordinary surface.
export const getColorRefBrightFixedFromScoreScale = colorsFor(QUALITY_BANDS, BRIGHT, 'surfaceContainerHighest');
export const getTextColorRefBrightFixedFromScoreScale = colorsFor(QUALITY_BANDS, ON_BRIGHT, 'onSurfaceVariant');
export const getColorRefDimFixedFromScoreScale = colorsFor(QUALITY_BANDS, DIM, 'surfaceContainerHighest');
export const getTextColorRefDimFixedFromScoreScale = colorsFor(QUALITY_BANDS, ON_DIM, 'onSurfaceVariant');
export const getTextColorRefOnSurfaceContainerFromScoreScale = colorsFor(QUALITY_BANDS, ON_SURFACE, 'onSurfaceVariant');

/** The fill behind the score of a game. */
export const getScoreColorRef = (score: Score, sport: Sports = Sports.VexaloFootball): ColorToken =>
  sport === Sports.VexaloFootball
    ? getColorRefForGameScore(score, FOOTBALL_SCORE_SCALE)
    : getColorRefBrightFixedFromScoreScale(score, SCORES_SCALES[sport]);

export const getTextScoreColorRef = (score: Score, sport: Sports = Sports.VexaloFootball): ColorToken =>
  sport === Sports.VexaloFootball
    ? getTextColorRefForGameScore(score, FOOTBALL_SCORE_SCALE)
    : getTextColorRefBrightFixedFromScoreScale(score, SCORES_SCALES[sport]);

/** Unlike the functions above, these three give the colour itself, for what is drawn without a colour token. */
export const getScoreColorRefFromTheme = (score: Score, theme: Themes, sport?: Sports): string =>
  getColorFromTheme(getScoreColorRef(score, sport), theme);

/** The point of a game in a score graph; without a score for a game that he did not play. */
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

/** Unlike other scores, a total that equals a threshold belongs to the band below it; all but the best. */
const BANDS = [
  ['worst', 'Terrible'],
  ['bad', 'Bad'],
  ['mediocre', 'AverageGood'],
  ['good', 'Good'],
] as const;

/** The colour of a total score's text, then the one behind it. */
export const getTotalScoreColorsRefsWithContrastDarker = (
  score: number | null | undefined,
  sport: Sports = Sports.VexaloFootball,
): [ColorToken, ColorToken] => {
  if (typeof score !== 'number' || Number.isNaN(score)) return ['onSurfaceVariant', 'surfaceContainerHighest'];
  const scale = SCORES_SCALES[sport];
  const above = score < scale.best ? 'VeryGood' : 'Excellent';
  const quality = BANDS.find(([threshold]) => score <= scale[threshold])?.[1] ?? above;
  return [`qualityScale${quality}OnBrightQualityContainer`, `qualityScale${quality}QualityContainerBrightFixed`];
};

type Minutes = number | null | undefined;

/** Minutes that are not known count as few. */
const getLength = (minutes: Minutes) => {
  const { short, medium } = BASKETBALL_AVERAGE_PLAYED_TIME_SCALE;
  if (minutes == null || minutes <= short) return 'Short';
  return minutes <= medium ? 'Medium' : 'Long';
};

export const getRealTimePlayedColorRef = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}TimeContainerFixed`;
export const getRealTimePlayedTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}OnTimeContainerFixed`;
export const getRealTimePlayedTextColorRefOnSurface = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}OnSurface`;

// An average of 0 minutes says nothing.
export const getPlayedTimeAverageColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedColorRef(minutes) : 'transparentInverseSurfaceLow';
export const getPlayedTimeAverageTextColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedTextColorRefOnSurface(minutes) : 'onSurfaceVariant';

/** How much longer or shorter than usual a player is expected to play. */
const getDifferenceLength = (minutes: Minutes) => {
  if (minutes == null || minutes < TIME_PLAYED_DIFF_SCALE.good) return 'Short';
  return minutes < TIME_PLAYED_DIFF_SCALE.best ? 'Medium' : 'Long';
};
export const getTimeDifferenceColorRef = (minutes: Minutes): ColorToken =>
  `time${getDifferenceLength(minutes)}TimeContainerFixed`;
export const getTimeDifferenceTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getDifferenceLength(minutes)}OnTimeContainerFixed`;

// How a lineup's rank is coloured: it wins something, it wins nothing, or nobody knows.
const REWARDED = 'qualityScaleVeryGoodOnSurfaceContainer';
const NOT_REWARDED = 'onSurfaceVariant';
const UNKNOWN = 'onSurface';

export const getRankColorRefSimple = (isRewarded: boolean): ColorToken => (isRewarded ? REWARDED : NOT_REWARDED);

type Division = Pick<FootballCompetitionRecord, 'PlaceThreshold1' | 'PlaceThreshold2'>;
const reaches = (place: number, { PlaceThreshold1, PlaceThreshold2 }: Division) =>
  [PlaceThreshold1, PlaceThreshold2].some((threshold) => threshold != null && place <= threshold);

/** One known threshold is enough. */
export const getRankColorRef = (division: Division | null | undefined, rank: number): ColorToken =>
  division ? getRankColorRefSimple(reaches(rank, division)) : UNKNOWN;

/** Only where both thresholds are known, and by what the division gives its rewards for. */
export const getRankAndPointsColors = (
  division?: (Division & Pick<FootballCompetitionRecord, 'RewardType'>) | null,
  lineup?: { Rank: number; Top?: number } | null,
): { rankColorRef: ColorToken } => {
  if (!division || !lineup || division.PlaceThreshold1 == null || division.PlaceThreshold2 == null) {
    return { rankColorRef: UNKNOWN };
  }
  const places: Record<string, number | undefined> = {
    ranking: lineup.Rank,
    top: lineup.Top,
    top_and_score: lineup.Rank,
  };
  const place = places[division.RewardType ?? ''];
  return { rankColorRef: place === undefined ? UNKNOWN : getRankColorRefSimple(reaches(place, division)) };
};

/** In basketball and baseball a lineup is rewarded when it wins a card. */
export const getRankColorRefForUsSports = (reward: { scarcity?: string | null }): ColorToken =>
  getRankColorRefSimple(!!reward.scarcity);

const getQuality = (probability: number, scale: OddsScale) => {
  if (probability <= scale.worst) return 'Terrible';
  if (probability <= scale.bad) return 'VeryBad';
  if (probability <= scale.mediocre) return 'Bad';
  if (probability <= scale.medium) return 'AverageGood';
  if (probability <= scale.good) return 'Good';
  return probability < scale.best ? 'VeryGood' : 'Excellent';
};

// A chance in per cent on its scale. Unlike with scores, a threshold belongs to the band below it; only the best one
// belongs to the best band.

/** Of a gauge's ring. */
export const getOddsBackgroundColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getQuality(probability, scale)}QualityContainerBrightFixed`;

/** Of its figure. */
export const getOddsTextColorRef = (probability: number | null | undefined, scale: OddsScale): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getQuality(probability, scale)}OnSurfaceContainer`
    : 'onSurfaceVariant';

// Of goals against, few are good: the scale runs the other way, and a threshold belongs to the better band.
const getConcededQuality = (probability: number, scale: QualityScale) => {
  if (probability <= scale.best) return 'Excellent';
  if (probability <= scale.good) return 'VeryGood';
  if (probability <= scale.mediocre) return 'Good';
  if (probability <= scale.bad) return 'AverageGood';
  return probability < scale.worst ? 'Bad' : 'Terrible';
};
export const get3GCBackgroundColorRef = (probability?: number | null): ColorToken =>
  probability == null
    ? 'surfaceContainerHighest'
    : `qualityScale${getConcededQuality(probability, PCT_3GC_SCALE)}QualityContainerBrightFixed`;
export const get3GCTextColorRef = (probability?: number | null): ColorToken =>
  probability != null && probability > 0
    ? `qualityScale${getConcededQuality(probability, PCT_3GC_SCALE)}OnSurfaceContainer`
    : 'onSurfaceVariant';

/** A grade in text; null or absent where there is none. */
export type PickScoreGroup = string | null | undefined;

/** What colour a grade has, and how far it fills the gauge, in per cent. */
const GRADES = {
  [PickScoreGroups.AAA]: ['Excellent', 100],
  [PickScoreGroups.AA]: ['VeryGood', 88],
  [PickScoreGroups.A]: ['Good', 75],
  [PickScoreGroups.B]: ['AverageGood', 62],
  [PickScoreGroups.C]: ['AverageBad', 50],
  [PickScoreGroups.D]: ['Bad', 40],
  [PickScoreGroups.E]: ['VeryBad', 30],
  [PickScoreGroups.F]: ['Terrible', 20],
} as const;

const gradeOf = (group: PickScoreGroup) => (group && group in GRADES ? GRADES[group as keyof typeof GRADES] : null);

export const getPickScoreColorRef = (group: PickScoreGroup): ColorToken => {
  const grade = gradeOf(group);
  return grade ? `qualityScale${grade[0]}QualityContainerBrightFixed` : 'surfaceContainerHighest';
};
export const getPickScoreTextColorRef = (group: PickScoreGroup): ColorToken => {
  const grade = gradeOf(group);
  return grade ? `qualityScale${grade[0]}OnSurfaceContainer` : 'onSurfaceVariant';
};

/** How much of a circle stays undrawn, so that a grade fills its share of the half. */
export const getPickScoreStrokeDashOffset = (group: PickScoreGroup, circumference: number, halfCircumference: number) =>
  circumference - (halfCircumference * (gradeOf(group)?.[1] ?? 0)) / 100;
