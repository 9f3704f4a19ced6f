import { ManagersGameweekPerformanceSortOrders, ManagersTournamentPerformanceSortOrders } from './sortOrders';

/** How many managers of a watchlist are shown at first, and how many more at the end of the list. */
export const MANAGERS_PERFORMANCES_BATCH_SIZE = 30;
/** Stands for the whole gameweek in place of a tournament. */
export const DEFAULT_MANAGERS_TOURNAMENT = 'all';
export const DEFAULT_MANAGERS_GAMEWEEK_PERFORMANCE_SORT_ORDER: ManagersGameweekPerformanceSortOrders =
  ManagersGameweekPerformanceSortOrders.rankAsc;
export const DEFAULT_MANAGERS_TOURNAMENT_PERFORMANCE_SORT_ORDER: ManagersTournamentPerformanceSortOrders =
  ManagersTournamentPerformanceSortOrders.rankAsc;
