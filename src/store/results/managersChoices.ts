import { MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS } from '@/constants/managers';
import type {
  ManagersGameweekPerformanceSortOrders,
  ManagersTournamentPerformanceSortOrders,
} from '@/constants/sortOrders';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppThunk } from '@/store/store';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { getManagersPerformance } from './managersOperations';
import {
  setManagersGameweekPerformanceSortOrder,
  setManagersPerformanceIsRefreshing,
  setManagersSelectedTournament,
  setManagersTournamentPerformanceSortOrder,
  setSelectedManagerWatchlistId,
} from './managersSlice';

// Operations that change which managers are listed, or refresh them. Every change clears the list and refetches it.

/** Selects a watchlist, persists the selection, and fetches its managers. */
export const updateManagersSelectedWatchlistId =
  (watchlistId: string): AppThunk =>
  async (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.ManagerDefaultWatchList, watchlistId);
    dispatch(setSelectedManagerWatchlistId(watchlistId));
    await dispatch(getManagersPerformance());
  };

/** `tournamentId` is a tournament's short id or "all". */
export const updateManagersSelectedTournament =
  (tournamentId: string): AppThunk =>
  async (dispatch) => {
    dispatch(setManagersSelectedTournament(tournamentId));
    await dispatch(getManagersPerformance());
  };

export const updateManagersGameweekSortOrder =
  (sortOrder: ManagersGameweekPerformanceSortOrders): AppThunk =>
  async (dispatch) => {
    dispatch(setManagersGameweekPerformanceSortOrder(sortOrder));
    await dispatch(getManagersPerformance());
  };
export const updateManagersTournamentSortOrder =
  (sortOrder: ManagersTournamentPerformanceSortOrders): AppThunk =>
  async (dispatch) => {
    dispatch(setManagersTournamentPerformanceSortOrder(sortOrder));
    await dispatch(getManagersPerformance());
  };

/** Refetches the managers if they may be out of date. */
export const updateManagersPerformance = (): AppThunk<unknown> => (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  const { lastFetchTime } = getState().managers;
  const isStale = gameweek && getShouldRefreshGameweekData(lastFetchTime, gameweek, lastFetchTime);
  return isStale ? dispatch(getManagersPerformance()) : undefined;
};

/** Handles pull to refresh. A list that failed to load is refetched even if the last request was recent. */
export const refreshManagersPerformance = (): AppThunk => async (dispatch, getState) => {
  const { hasFailed, lastFetchTime } = getState().managers;
  const age = Date.now() - Date.parse(lastFetchTime);
  if (!hasFailed && age < MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS) return;
  dispatch(setManagersPerformanceIsRefreshing(true));
  await dispatch(getManagersPerformance());
};
