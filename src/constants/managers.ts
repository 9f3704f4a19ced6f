import { ManagersGameweekPerformanceSortOrders, ManagersTournamentPerformanceSortOrders } from './sortOrders';

/** How many managers of a watchlist are shown at first, and how many more at the end of the list. */
export const MANAGERS_PERFORMANCES_BATCH_SIZE = 30;
/** The list is asked for again after so many milliseconds, … */
export const MANAGERS_GAMEWEEK_PERFORMANCE_REFRESH_DELAY_MS = 300_000;
/** … and when it is pulled, if it is as old as this. */
export const MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS = 60_000;
/** Stands for the whole gameweek in place of a tournament. */
export const DEFAULT_MANAGERS_TOURNAMENT = 'all';
export const DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER: ManagersGameweekPerformanceSortOrders =
  ManagersGameweekPerformanceSortOrders.rankAsc;
export const DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER: ManagersTournamentPerformanceSortOrders =
  ManagersTournamentPerformanceSortOrders.rankAsc;
