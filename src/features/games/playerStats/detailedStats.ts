import type { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats, SCORE_SHEET_STATISTICS } from '@/constants/gameStatistics';
import { FootballPositions } from '@/constants/positions';
import type { FootballPlayerGameStatsRecord } from '@/records/games';

type Stat = FootballInGameStats;
type Matrix = typeof FOOTBALL_SCORING_MATRIX_2022;

const statsOf = (group: Exclude<keyof typeof SCORE_SHEET_STATISTICS, 'decisive'>) =>
  Object.keys(SCORE_SHEET_STATISTICS[group]) as Stat[];

/** The statistics that are worth points, as the tabs list them. Conceded goals cost goalkeepers and defenders. */
export const STATS_CATEGORIES = {
  General: statsOf('general'),
  Goalkeeping: statsOf('goalkeeping'),
  Possession: statsOf('possession'),
  Attack: statsOf('attack'),
  Defense: [FootballInGameStats.GoalsConceded, ...statsOf('defending')],
};
export type StatsCategories = keyof typeof STATS_CATEGORIES;

export const getCategoriesOf = (position: string): StatsCategories[] => [
  'General',
  position === FootballPositions.Goalkeeper ? 'Goalkeeping' : 'Defense',
  'Possession',
  'Attack',
];

const OWN_CATEGORIES: Record<FootballPositions, StatsCategories> = {
  [FootballPositions.Goalkeeper]: 'Goalkeeping',
  [FootballPositions.Defender]: 'Defense',
  [FootballPositions.Midfielder]: 'Possession',
  [FootballPositions.Forward]: 'Attack',
};
/** What a position is about. */
export const getInitialCategory = (position: string): StatsCategories =>
  OWN_CATEGORIES[position as FootballPositions] ?? 'General';

/** What a position doesn't count is worth nothing. */
export const getDetailedStatsPoints = (stat: Stat, position: string, count: number, matrix: Matrix) =>
  (matrix[position as FootballPositions]?.[stat] ?? 0) * count;

export const getTotalFootballCategoryScore = (
  matrix: Matrix,
  playerStats: FootballPlayerGameStatsRecord,
  position: string,
  stats: readonly Stat[],
) => stats.reduce((sum, stat) => sum + getDetailedStatsPoints(stat, position, playerStats[stat] ?? 0, matrix), 0);
