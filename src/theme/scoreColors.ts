import { FOOTBALL_SCORE_SCALE, SCORES_SCALES, type GameScoreScale, type QualityScale } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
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
