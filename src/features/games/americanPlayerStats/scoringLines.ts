import { BASEBALL_SCORING_MATRIX } from '@/constants/baseballScoring';
import { BASKETBALL_SCORING_MATRIX } from '@/constants/basketballScoring';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';

/** The stats in the breakdown of a score, in display order. */
export const BASEBALL_BATTING_DETAILED_STATS = [
  ...(['Run', 'Rbi', 'Single', 'Double', 'Triple', 'HomeRun', 'Walk'] as const),
  ...(['BattingStrikeout', 'StolenBase', 'CaughtStealing', 'Hbp'] as const),
];
export const BASEBALL_PITCHING_DETAILED_STATS = [
  ...(['InningsPitched', 'Strikeout', 'HitAllowed', 'EarnedRun', 'WalkAllowed'] as const),
  ...(['Win', 'Save', 'Hold', 'HbpIssued'] as const),
];
export const BASKETBALL_DETAILED_STATS = [
  ...(['points', 'totalRebounds', 'assists', 'blocks', 'steals', 'turnovers'] as const),
  ...(['threePtMade', 'doubleDouble', 'tripleDouble', 'fouls'] as const),
];
type BaseballStat = (typeof BASEBALL_BATTING_DETAILED_STATS | typeof BASEBALL_PITCHING_DETAILED_STATS)[number];
type BasketballStat = (typeof BASKETBALL_DETAILED_STATS)[number];

/** Returns a stat as a number. The server sends some stats as booleans and omits others. */
export const getFormattedBasketballStat = (value?: number | boolean | string | null) => Number(value) || 0;

export const getBaseballScoringLine = (stats: BaseballStatsRecord, stat: BaseballStat) => {
  const count = getFormattedBasketballStat(stats[stat]);
  // Innings pitched score one point per eliminated batter.
  const points =
    stat === 'InningsPitched'
      ? getFormattedBasketballStat(stats.EliminatedBatters)
      : count * BASEBALL_SCORING_MATRIX[stat];
  return { name: `playerStatsModal.baseballDetailedStats.${stat}` as const, count, points };
};
export const getBasketballScoringLine = (stats: BasketballStatsRecord, stat: BasketballStat) => {
  const count = getFormattedBasketballStat(stats[stat]);
  const points = count * BASKETBALL_SCORING_MATRIX[stat];
  return { name: `playerStatsModal.basketballDetailedStats.${stat}` as const, count, points };
};
export type ScoringLine = ReturnType<typeof getBaseballScoringLine> | ReturnType<typeof getBasketballScoringLine>;

export const getBasketballTotal = (stats: BasketballStatsRecord) =>
  BASKETBALL_DETAILED_STATS.reduce((sum, stat) => sum + getBasketballScoringLine(stats, stat).points, 0);
