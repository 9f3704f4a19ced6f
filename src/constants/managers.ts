import { ManagersGameweekPerformanceSortOrders, ManagersTournamentPerformanceSortOrders } from './sortOrders';

/** Number of managers shown at first, and added whenever the user reaches the end of the list. */
export const MANAGERS_PERFORMANCES_BATCH_SIZE = 30;
/** How often the list of managers is refetched while it is visible. */
export const MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS = 300_000;
/** Minimum age of the list of managers before pull-to-refresh refetches it. */
export const MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS = 60_000;
/** Selects the whole gameweek instead of a single tournament. */
export const DEFAULT_MANAGERS_TOURNAMENT = 'all';
export const DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER: ManagersGameweekPerformanceSortOrders =
  ManagersGameweekPerformanceSortOrders.rankAsc;
export const DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER: ManagersTournamentPerformanceSortOrders =
  ManagersTournamentPerformanceSortOrders.rankAsc;
