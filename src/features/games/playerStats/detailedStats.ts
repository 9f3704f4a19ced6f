import type { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats, SCORE_SHEET_STAT_NAMES } from '@/constants/gameStatistics';
import { FootballPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';

type FootballStat = FootballInGameStats;
type ScoringMatrix = typeof FOOTBALL_SCORING_MATRIX_2022;

const getStatsInGroup = (group: Exclude<keyof typeof SCORE_SHEET_STAT_NAMES, 'decisive'>) =>
  Object.keys(SCORE_SHEET_STAT_NAMES[group]) as FootballStat[];

/**
 * The stats that count for the all-around score, grouped by tab. Goals conceded are in two groups, because defenders
 * and midfielders lose points for them too.
 */
export const STATS_CATEGORIES = {
  General: getStatsInGroup('general'),
  Goalkeeping: getStatsInGroup('goalkeeping'),
  Possession: getStatsInGroup('possession'),
  Attack: getStatsInGroup('attack'),
  Defense: [FootballInGameStats.GoalsConceded, ...getStatsInGroup('defending')],
};
export type StatsCategories = keyof typeof STATS_CATEGORIES;

export const getStatsCategories = (position: string): StatsCategories[] => [
  'General',
  position === FootballPositions.Goalkeeper ? 'Goalkeeping' : 'Defense',
  'Possession',
  'Attack',
];

const INITIAL_CATEGORY_BY_POSITION: Record<FootballPositions, StatsCategories> = {
  [FootballPositions.Goalkeeper]: 'Goalkeeping',
  [FootballPositions.Defender]: 'Defense',
  [FootballPositions.Midfielder]: 'Possession',
  [FootballPositions.Forward]: 'Attack',
};
/** Returns the category that is selected first, which is the most important one for the position. */
export const getInitialCategory = (position: string): StatsCategories =>
  INITIAL_CATEGORY_BY_POSITION[position as FootballPositions] ?? 'General';

/** Returns the points for a stat, or 0 if the stat doesn't count for the position. */
export const getDetailedStatsPoints = (
  stat: FootballStat,
  position: string,
  count: number,
  scoringMatrix: ScoringMatrix,
) => (scoringMatrix[position as FootballPositions]?.[stat] ?? 0) * count;

export const getTotalFootballCategoryScore = (
  scoringMatrix: ScoringMatrix,
  playerStats: FootballPlayerGameStatsRecord,
  position: string,
  stats: readonly FootballStat[],
) =>
  stats.reduce((sum, stat) => sum + getDetailedStatsPoints(stat, position, playerStats[stat] ?? 0, scoringMatrix), 0);
