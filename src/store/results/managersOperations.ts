import {
  GET_MANAGERS_PERFORMANCE_ENDPOINT,
  GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT,
  POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT,
  WATCHLIST_ON_ID_SEGMENT,
} from '@/api/endpoints';
import { listOf, QBApi, recordOf, recordWith, RestMethods } from '@/api/QBApi';
import { WatchlistsSortOrders } from '@/constants/sortOrders';
import { WatchlistTypes } from '@/constants/watchlists';
import type { ManagersPerformanceAnswer, ManagerTournamentResultsRecord } from '@/records/results';
import type { WatchlistRecord } from '@/records/watchlists';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { operation, type ThunkContext } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import { getSafeGameweekId } from '@/utils/gameweeks';
import { getCompleteTournamentId } from '@/utils/tournaments';
import { withoutGaps } from '@/utils/withoutGaps';
import {
  selectAreManagersMissing,
  selectIsWholeGameweekShown,
  selectManagersSelectedTournament,
  selectManagersSelectedWatchlist,
} from './managersSelectors';
import { managersNotAskedFor } from './managersSlice';
import * as types from './operationTypes';
import { withWholeCards } from './withWholeCards';

const now = () => new Date().toISOString();
/** An entry that names nobody costs only itself. */
const named = <Entry extends { manager?: object }>(entries: Entry[] | undefined) =>
  withoutGaps(entries ?? []).filter(({ manager }) => !!manager);

/** The manager's own watchlists of managers and those that he follows. The first one is shown unless he has chosen. */
export const getManagersWatchlists = operation(types.getManagersWatchlists, async (_, { rejectWithValue }) => {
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
  const request = { endpoint: POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT, method: RestMethods.Post, body };
  const watchlists = listOf(await QBApi<WatchlistRecord[]>(request));
  return watchlists ? { watchlists: entriesWith(watchlists, 'id'), timestamp: now() } : rejectWithValue(now());
});

/** `path` stands between the watchlist and the query. */
const getPerformanceEndpoint = (state: RootState, path: string, sortOrder: string) => {
  const gameweekId = getSafeGameweekId(selectGameweekCenterSelectedGameWeek(state));
  const query = `gameweek=${encodeURIComponent(gameweekId)}&sortBy=${encodeURIComponent(sortOrder)}&sport=${selectGameweekCenterSport(state)}`;
  return `${WATCHLIST_ON_ID_SEGMENT}${encodeURIComponent(state.managers.selectedWatchlistId)}${path}?${query}`;
};

/** Where another phone has deleted the watchlist, the managers of the first one that is left take their place. */
const askForManagers = async <Answer extends { managers?: unknown }>(
  { dispatch, getState }: ThunkContext,
  endpoint: string,
) => {
  const result = await QBApi<Answer>({ endpoint });
  if (result.status === 404) {
    await dispatch(getManagersWatchlists());
    void dispatch(getMissingManagersPerformance());
  }
  // Only a watchlist that holds nobody may have its list left out.
  return selectManagersSelectedWatchlist(getState())?.nbItems ? recordWith('managers', result) : recordOf(result);
};
const getMissingManagersPerformance = (): PlainOperation => async (dispatch, getState) => {
  if (selectAreManagersMissing(getState())) await dispatch(getManagersPerformance());
};

export const getManagersGameweekPerformance = operation(types.getManagersGameweekPerformance, async (_, context) => {
  const { getState, rejectWithValue } = context;
  const state = getState();
  const { selectedWatchlistId, gameweekPerformanceSortOrder } = state.managers;
  if (!selectGameweekCenterSelectedGameWeek(state) || !selectedWatchlistId) {
    console.error('[getManagersGameweekPerformance] gameweek or watch list is not initialized');
    return rejectWithValue('');
  }
  const endpoint = getPerformanceEndpoint(state, GET_MANAGERS_PERFORMANCE_ENDPOINT, gameweekPerformanceSortOrder);
  const answer = await askForManagers<ManagersPerformanceAnswer>(context, endpoint);
  return answer ? { managersPerformance: named(answer.managers), timestamp: now() } : rejectWithValue(now());
});

export const getManagersTournamentPerformance = operation(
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
    const answer = await askForManagers<ManagerTournamentResultsRecord>(context, endpoint);
    if (!answer) return rejectWithValue(now());
    const managers = named(answer.managers).map((one) => ({
      ...one,
      lineup: one.lineup?.lineup ? withWholeCards(one.lineup) : null,
    }));
    const tournamentResults = { ...answer, managers };
    return { sport: selectGameweekCenterSport(state), tournamentResults, timestamp: now() };
  },
);

/** What the managers of the chosen watchlist do, in the tournament that is in effect or in all. No list, no question. */
export const getManagersPerformance = (): PlainOperation<Promise<unknown>> => async (dispatch, getState) => {
  if (!getState().managers.selectedWatchlistId) return void dispatch(managersNotAskedFor());
  return selectIsWholeGameweekShown(getState())
    ? dispatch(getManagersGameweekPerformance())
    : dispatch(getManagersTournamentPerformance());
};
