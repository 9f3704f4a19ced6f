const LOSSES = { BattingStrikeout: -1, HitAllowed: -0.5, EarnedRun: -2, WalkAllowed: -1, HbpIssued: -1 };
const GAINS = {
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

export type BaseballCounts = Partial<Record<keyof typeof LOSSES | keyof typeof GAINS | 'Score', number>>;

const sumOf = (weights: Partial<Record<keyof BaseballCounts, number>>) => (stats: BaseballCounts) =>
  Object.entries(weights).reduce((sum, [name, weight]) => sum + weight * (stats[name as keyof BaseballCounts] ?? 0), 0);

export const getNegativeScore = sumOf(LOSSES);
export const getPositiveScore = sumOf(GAINS);

/** What a baseball player lost and gained in a game. The score itself is the server's, not their sum. */
export const getBaseballScores = (stats?: BaseballCounts | null) =>
  stats
    ? { negative: getNegativeScore(stats), positive: getPositiveScore(stats), score: stats.Score }
    : { negative: 0, positive: 0, score: 0 };
