import type { BaseballInGameStats } from './gameStatistics';

/**
 * The points that each run, walk and so on adds to a baseball player's score. Pitchers also score 1 point per out. The
 * values of `InningsPitched`, `ReliefAppearance` and `EliminatedBatters` aren't used.
 */
export const BASEBALL_SCORING_MATRIX: Record<BaseballInGameStats, number> = {
  Run: 3,
  Rbi: 3,
  Single: 2,
  Double: 5,
  Triple: 8,
  HomeRun: 10,
  Walk: 2,
  BattingStrikeout: -1,
  StolenBase: 5,
  CaughtStealing: -1,
  Hbp: 2,
  InningsPitched: 3,
  Strikeout: 2,
  HitAllowed: -0.5,
  EarnedRun: -2,
  WalkAllowed: -1,
  Win: 5,
  ReliefAppearance: 5,
  Save: 10,
  Hold: 5,
  HbpIssued: -1,
  EliminatedBatters: 5,
};
