import { MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS } from '@/constants/managers';
import type {
  ManagersGameweekPerformanceSortOrders,
  ManagersTournamentPerformanceSortOrders,
} from '@/constants/sortOrders';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import type { PlainOperation } from '@/store/store';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { getManagersPerformance } from './managersOperations';
import {
  setManagersGameweekPerformanceSortOrder,
  setManagersPerformanceIsRefreshing,
  setManagersSelectedTournament,
  setManagersTournamentPerformanceSortOrder,
  setSelectedManagerWatchlistId,
} from './managersSlice';

// What the list of managers shows. Each choice empties it and asks for it anew.

/** Also the next start shows this watchlist. */
export const updateManagersSelectedWatchlistId =
  (id: string): PlainOperation =>
  async (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.ManagerDefaultWatchList, id);
    dispatch(setSelectedManagerWatchlistId(id));
    await dispatch(getManagersPerformance());
  };

/** A tournament's short id, or "all". */
export const updateManagersSelectedTournament =
  (tournament: string): PlainOperation =>
  async (dispatch) => {
    dispatch(setManagersSelectedTournament(tournament));
    await dispatch(getManagersPerformance());
  };

export const updateManagersGameweekSortOrder =
  (order: ManagersGameweekPerformanceSortOrders): PlainOperation =>
  async (dispatch) => {
    dispatch(setManagersGameweekPerformanceSortOrder(order));
    await dispatch(getManagersPerformance());
  };
export const updateManagersTournamentSortOrder =
  (order: ManagersTournamentPerformanceSortOrders): PlainOperation =>
  async (dispatch) => {
    dispatch(setManagersTournamentPerformanceSortOrder(order));
    await dispatch(getManagersPerformance());
  };

/** Asks anew unless nothing can have changed since. */
export const updateManagersPerformance = (): PlainOperation<unknown> => (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  const { lastFetchTime } = getState().managers;
  const isOld = gameweek && getShouldRefreshGameweekData(lastFetchTime, gameweek, lastFetchTime);
  return isOld ? dispatch(getManagersPerformance()) : undefined;
};

/** When the manager pulls the list. Where it reads that it could not be had, it is asked for at once. */
export const refreshManagersPerformance = (): PlainOperation => async (dispatch, getState) => {
  const { hasFailed, lastFetchTime } = getState().managers;
  const age = Date.now() - Date.parse(lastFetchTime);
  if (!hasFailed && age < MANAGERS_GAMEWEEK_PERFORMANCE_FORCE_REFRESH_DELAY_MS) return;
  dispatch(setManagersPerformanceIsRefreshing(true));
  await dispatch(getManagersPerformance());
};
