import { Sports } from './sports';

// Thresholds between color bands. A value that equals a threshold usually belongs to the band above it.

/** Seven color bands, for the scores of football games. */
export interface FootballScoreScale {
  terrible: number;
  bad: number;
  averageBad: number;
  averageGood: number;
  good: number;
  best: number;
}
/** Six color bands, for most other values. */
export interface QualityScale {
  worst: number;
  bad: number;
  mediocre: number;
  good: number;
  best: number;
}
/** Seven color bands, for probabilities in percent. */
export interface OddsScale extends QualityScale {
  medium: number;
}

const toQualityScale = (worst: number, bad: number, mediocre: number, good: number, best: number): QualityScale => ({
  worst,
  bad,
  mediocre,
  good,
  best,
});
const toOddsScale = (
  worst: number,
  bad: number,
  mediocre: number,
  medium: number,
  good: number,
  best: number,
): OddsScale => ({
  worst,
  bad,
  mediocre,
  medium,
  good,
  best,
});

/** The upper limit of the lineup builder's average score filters. */
export const MAX_PLAYER_AVERAGE_SCORE = 100;

export const FOOTBALL_SCORE_SCALE: FootballScoreScale = {
  terrible: 15,
  bad: 30,
  averageBad: 45,
  averageGood: 60,
  good: 75,
  best: 100,
};

const footballAverageScale = toQualityScale(15, 30, 45, 60, 75);
/** Scales for averages and projections in all sports, and for game scores in basketball and baseball. */
export const SCORES_SCALES: Record<Sports, QualityScale> = {
  [Sports.VexaloBaseball]: toQualityScale(-1, 3, 7, 12, 20),
  [Sports.VexaloBasketball]: toQualityScale(0, 10, 20, 40, 60),
  [Sports.VexaloFootball]: footballAverageScale,
  [Sports.All]: footballAverageScale,
  [Sports.Multi]: footballAverageScale,
};

export const SCORES_DIFF_SCALE = toQualityScale(-9, -4, 1, 5, 11);
/** Thresholds from 0 to 1 instead of percentages. */
export const STARTER_PERCENTAGE_SCALE = toQualityScale(0.2, 0.4, 0.6, 0.8, 1);
export const AA_AVG_SCORE_SCALE = toQualityScale(-10, 0, 10, 20, 30);
export const DS_AVG_SCORE_SCALE = toQualityScale(25, 35, 60, 70, 80);
export const BASEBALL_NEGATIVE_SCORE_SCALE = toQualityScale(-15, -5, 0, 10, 20);
export const BASEBALL_POSITIVE_SCORE_SCALE = toQualityScale(-10, 0, 10, 20, 30);
export const MATCHUP_INDICATOR_SCORE_SCALE = toQualityScale(-20, -5, 6, 11, 20);
export const OPPONENT_SCORE_SCALE = toQualityScale(25, 34, 46, 54, 60);
export const DEFAULT_LUB_STRENGTH_SCALE = toQualityScale(25, 45, 60, 75, 90);

// With some of the scales below, a value that equals a threshold belongs to the band below it. See the functions that
// use them.

export const TIME_PLAYED_DIFF_SCALE = { bad: -9, good: -4, best: 11 };
/** Average playing times in minutes. Times above `medium` count as long. */
export const BASKETBALL_AVERAGE_PLAYED_TIME_SCALE = { short: 15, medium: 30 };

export const PCT_WIN_SCALE = toOddsScale(20, 30, 40, 50, 60, 70);
/** Probability of a clean sheet. */
export const PCT_CS_SCALE = toOddsScale(10, 20, 30, 40, 50, 60);
/** Probability of scoring three or more goals. */
export const PCT_3GS_SCALE = toOddsScale(10, 20, 30, 40, 50, 60);
/** Probability of conceding three or more goals. Lower is better. */
export const PCT_3GC_SCALE = toQualityScale(40, 30, 20, 10, 5);
