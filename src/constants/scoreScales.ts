import { Sports } from './sports';

// A value below a threshold belongs to its band, an equal one to the band above.

/** Seven bands, for football game scores. */
export interface GameScoreScale {
  terrible: number;
  bad: number;
  averageBad: number;
  averageGood: number;
  good: number;
  best: number;
}
/** Six bands. */
export interface QualityScale {
  worst: number;
  bad: number;
  mediocre: number;
  good: number;
  best: number;
}
/** In per cent. */
export interface OddsScale extends QualityScale {
  medium: number;
}

const quality = (worst: number, bad: number, mediocre: number, good: number, best: number): QualityScale => ({
  worst,
  bad,
  mediocre,
  good,
  best,
});
const odds = (worst: number, bad: number, mediocre: number, medium: number, good: number, best: number): OddsScale => ({
  worst,
  bad,
  mediocre,
  medium,
  good,
  best,
});

/** The upper end of score filters. */
export const MAX_PLAYER_AVERAGE_SCORE = 100;

export const FOOTBALL_SCORE_SCALE: GameScoreScale = {
  terrible: 15,
  bad: 30,
  averageBad: 45,
  averageGood: 60,
  good: 75,
  best: 100,
};

const footballAverages = quality(15, 30, 45, 60, 75);
/** Averages and projections of all sports, and the game scores of basketball and baseball. */
export const SCORES_SCALES: Record<Sports, QualityScale> = {
  [Sports.VexaloBaseball]: quality(-1, 3, 7, 12, 20),
  [Sports.VexaloBasketball]: quality(0, 10, 20, 40, 60),
  [Sports.VexaloFootball]: footballAverages,
  [Sports.All]: footballAverages,
  [Sports.Multi]: footballAverages,
};

export const SCORES_DIFF_SCALE = quality(-9, -4, 1, 5, 11);
/** For a share from 0 to 1. */
export const STARTER_PERCENTAGE_SCALE = quality(0.2, 0.4, 0.6, 0.8, 1);
export const AA_AVG_SCORE_SCALE = quality(-10, 0, 10, 20, 30);
export const DS_AVG_SCORE_SCALE = quality(25, 35, 60, 70, 80);
export const BASEBALL_NEGATIVE_SCORE_SCALE = quality(-15, -5, 0, 10, 20);
export const BASEBALL_POSITIVE_SCORE_SCALE = quality(-10, 0, 10, 20, 30);
export const MATCHUP_INDICATOR_SCORE_SCALE = quality(-20, -5, 6, 11, 20);
export const OPPONENT_SCORE_SCALE = quality(25, 34, 46, 54, 60);
export const DEFAULT_LUB_STRENGTH_SCALE = quality(25, 45, 60, 75, 90);

// The scales below are read by rules of their own.

export const TIME_PLAYED_DIFF_SCALE = { bad: -9, good: -4, best: 11 };
/** In minutes: up to `short`, up to `medium`, above. */
export const BASKETBALL_AVERAGE_PLAYED_TIME_SCALE = { short: 15, medium: 30 };

export const PCT_WIN_SCALE = odds(20, 30, 40, 50, 60, 70);
/** A clean sheet. */
export const PCT_CS_SCALE = odds(10, 20, 30, 40, 50, 60);
/** Three goals or more scored. */
export const PCT_3GS_SCALE = odds(10, 20, 30, 40, 50, 60);
/** Three goals or more conceded: the lower, the better. */
export const PCT_3GC_SCALE = quality(40, 30, 20, 10, 5);
