import { ManagersGameweekPerformanceSortOrders, ManagersTournamentPerformanceSortOrders } from './sortOrders';

/** The number of managers that the list shows initially, and adds each time the user scrolls to its end. */
export const MANAGERS_PERFORMANCES_BATCH_SIZE = 30;
/** How often the list of managers is refetched while it is visible. */
export const MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS = 300_000;
/** Pull-to-refresh only refetches the list of managers if it is older than this. */
export const MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS = 60_000;
/** Selects the whole gameweek instead of a single tournament. */
export const DEFAULT_MANAGERS_TOURNAMENT = 'all';
export const DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER: ManagersGameweekPerformanceSortOrders =
  ManagersGameweekPerformanceSortOrders.rankAsc;
export const DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER: ManagersTournamentPerformanceSortOrders =
  ManagersTournamentPerformanceSortOrders.rankAsc;
