const NEGATIVE_POINTS_BY_STAT = {
  BattingStrikeout: -1,
  HitAllowed: -0.5,
  EarnedRun: -2,
  WalkAllowed: -1,
  HbpIssued: -1,
};
const POSITIVE_POINTS_BY_STAT = {
  EliminatedBatters: 1,
  Strikeout: 2,
  Win: 5,
  Save: 10,
  Hold: 5,
  Run: 3,
  Rbi: 3,
  Single: 2,
  Double: 5,
  Triple: 8,
  HomeRun: 10,
  Walk: 2,
  StolenBase: 5,
  Hbp: 2,
};

export type BaseballScoringStats = Partial<
  Record<keyof typeof NEGATIVE_POINTS_BY_STAT | keyof typeof POSITIVE_POINTS_BY_STAT | 'Score', number>
>;

const createWeightedSum =
  (weights: Partial<Record<keyof BaseballScoringStats, number>>) => (stats: BaseballScoringStats) =>
    Object.entries(weights).reduce(
      (sum, [statName, weight]) => sum + weight * (stats[statName as keyof BaseballScoringStats] ?? 0),
      0,
    );

export const getNegativeScore = createWeightedSum(NEGATIVE_POINTS_BY_STAT);
export const getPositiveScore = createWeightedSum(POSITIVE_POINTS_BY_STAT);

/**
 * Returns the points that a baseball player lost and gained in a game. The total score isn't calculated from them
 * because the server sends it.
 */
export const getBaseballScores = (stats?: BaseballScoringStats | null) =>
  stats
    ? { negative: getNegativeScore(stats), positive: getPositiveScore(stats), score: stats.Score }
    : { negative: 0, positive: 0, score: 0 };
