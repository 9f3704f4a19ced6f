import {
  GET_MANAGERS_PERFORMANCE_ENDPOINT,
  GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT,
  POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT,
  WATCHLIST_ON_ID_SEGMENT,
} from '@/api/endpoints';
import { getList, QBApi, getData, getDataWithList } from '@/api/QBApi';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { WatchlistTypes } from '@/constants/watchlists';
import type { ManagerPerformancesResponse, ManagerTournamentResultsRecord } from '@/records/results';
import type { WatchlistRecord } from '@/records/watchlists';
import { createOperation, type ThunkContext } from '@/store/createOperation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppThunk, RootState } from '@/store/store';
import { searchWatchlists } from '@/store/watchlists/listOperations';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { getSafeGameweekId } from '@/utils/gameweeks';
import { getCompleteTournamentId } from '@/utils/tournaments';
import { withFields } from '@/utils/withFields';
import { dropIncompleteCards } from './dropIncompleteCards';
import {
  selectAreManagersMissing,
  selectIsWholeGameweekShown,
  selectManagersSelectedTournament,
  selectManagersSelectedWatchlist,
} from './managersSelectors';
import { managersRequestSkipped } from './managersSlice';
import * as types from './operationTypes';

const getTimestamp = () => new Date().toISOString();
/** Drops entries without a manager, so that one incomplete entry doesn't break the list. */
const dropEntriesWithoutManager = <Entry extends { manager?: object }>(entries: Entry[] | undefined) =>
  dropNullEntries(entries ?? []).filter(({ manager }) => !!manager);

/**
 * Fetches the manager watchlists that the user owns or follows. If the selected watchlist isn't among them, the first
 * enabled one is selected.
 */
export const getManagersWatchlists = createOperation(types.getManagersWatchlists, async (_, { rejectWithValue }) => {
  const body = {
    defaultFirst: true,
    followedListFirst: true,
    hideDisabled: false,
    limit: 100,
    order: WatchlistsSortOrders.UpdatedAsc,
    ownedListFirst: true,
    pinListFirst: true,
    searchQuery: '',
    sports: [],
    types: [WatchlistTypes.Manager],
  };
  const endpoint = POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT;
  const watchlists = await searchWatchlists<WatchlistRecord[]>(endpoint, body, getList);
  return watchlists
    ? { watchlists: withFields(watchlists, 'id'), timestamp: getTimestamp() }
    : rejectWithValue(getTimestamp());
});

/** `path` is the part between the watchlist's id and the query string. */
const getPerformanceEndpoint = (state: RootState, path: string, sortOrder: string) => {
  const gameweekId = getSafeGameweekId(selectGameweekCenterSelectedGameWeek(state));
  const query = `gameweek=${encodeURIComponent(gameweekId)}&sortBy=${encodeURIComponent(sortOrder)}&sport=${selectGameweekCenterSport(state)}`;
  return `${WATCHLIST_ON_ID_SEGMENT}${encodeURIComponent(state.managers.selectedWatchlistId)}${path}?${query}`;
};

/**
 * Fetches the watchlist's managers. If the watchlist has been deleted on another device, the managers of the first
 * remaining one are fetched instead.
 */
const fetchManagers = async <Data extends { managers?: unknown }>(
  { dispatch, getState }: ThunkContext,
  endpoint: string,
) => {
  const result = await QBApi<Data>({ endpoint });
  if (result.status === 404) {
    await dispatch(getManagersWatchlists());
    void dispatch(fetchPerformanceIfMissing());
  }
  // The response may omit the managers only if the watchlist is empty.
  return selectManagersSelectedWatchlist(getState())?.nbItems ? getDataWithList('managers', result) : getData(result);
};
const fetchPerformanceIfMissing = (): AppThunk => async (dispatch, getState) => {
  if (selectAreManagersMissing(getState())) await dispatch(getManagersPerformance());
};

export const getManagersGameweekPerformance = createOperation(
  types.getManagersGameweekPerformance,
  async (_, context) => {
    const { getState, rejectWithValue } = context;
    const state = getState();
    const { selectedWatchlistId, gameweekPerformanceSortOrder } = state.managers;
    if (!selectGameweekCenterSelectedGameWeek(state) || !selectedWatchlistId) {
      console.error('[getManagersGameweekPerformance] gameweek or watch list is not initialized');
      return rejectWithValue('');
    }
    const endpoint = getPerformanceEndpoint(state, GET_MANAGERS_PERFORMANCE_ENDPOINT, gameweekPerformanceSortOrder);
    const response = await fetchManagers<ManagerPerformancesResponse>(context, endpoint);
    return response
      ? { managersPerformance: dropEntriesWithoutManager(response.managers), timestamp: getTimestamp() }
      : rejectWithValue(getTimestamp());
  },
);

export const getManagersTournamentPerformance = createOperation(
  types.getManagersTournamentPerformance,
  async (_, context) => {
    const { getState, rejectWithValue } = context;
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const { selectedWatchlistId, tournamentPerformanceSortOrder } = state.managers;
    if (!gameweek || !selectedWatchlistId) {
      console.error('[getManagersTournamentPerformance] tournament or gameweek is not initialized');
      return rejectWithValue('');
    }
    const tournamentId = getCompleteTournamentId(selectManagersSelectedTournament(state), gameweek);
    const path = GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT + encodeURIComponent(tournamentId);
    const endpoint = getPerformanceEndpoint(state, path, tournamentPerformanceSortOrder);
    const response = await fetchManagers<ManagerTournamentResultsRecord>(context, endpoint);
    if (!response) return rejectWithValue(getTimestamp());
    const managers = dropEntriesWithoutManager(response.managers).map((entry) => ({
      ...entry,
      lineup: entry.lineup?.lineup ? dropIncompleteCards(entry.lineup) : null,
    }));
    const tournamentResults = { ...response, managers };
    return { sport: selectGameweekCenterSport(state), tournamentResults, timestamp: getTimestamp() };
  },
);

/**
 * Fetches the performance of the selected watchlist's managers, in the selected tournament or in the whole gameweek.
 * Sends no request if no watchlist is selected.
 */
export const getManagersPerformance = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  if (!getState().managers.selectedWatchlistId) return void dispatch(managersRequestSkipped());
  return selectIsWholeGameweekShown(getState())
    ? dispatch(getManagersGameweekPerformance())
    : dispatch(getManagersTournamentPerformance());
};
