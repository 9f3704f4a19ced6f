import {
  GET_VX5_BASEBALL_RESULTS_ENDPOINT,
  GET_VX5_BASKETBALL_RESULTS_ENDPOINT,
  GET_VX5_RESULTS_ENDPOINT,
  POST_HIDE_LONG_TERM_LEAGUE,
  POST_UNHIDE_LONG_TERM_LEAGUE,
  POST_VX5_HIDE_LINEUP,
  POST_VX5_UNHIDE_LINEUP,
} from '@/api/endpoints';
import { takePrefetchedResponse } from '@/api/prefetch';
import { CARD_RESIZE_WIDTH, getData, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { FootballLineupsResponse, AmericanLineupsResponse } from '@/records/results';
import { createOperation, type OperationType, type ThunkContext } from '@/store/createOperation';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppDispatch, AppThunk } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { sendChange, type ChangeRequest } from '@/store/utils/sendChange';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { baseballLineupsScreenSlice, basketballLineupsScreenSlice } from './americanLineupsScreenSlices';
import { dropIncompleteLineups, type LineupsResponse } from './dropIncompleteLineups';
import { footballLineupsResultsScreenSlice } from './footballLineupsResultsScreenSlice';
import {
  selectLineupResults,
  selectLineupsScreenState,
  selectSportOfLineup,
  type SportWithLineups,
} from './lineupsSelectors';
import * as types from './operationTypes';

const getTimestamp = () => new Date().toISOString();

/**
 * Creates an operation that fetches the user's lineups for the selected gameweek. `getEndpoint` receives the
 * URL-encoded slug.
 */
const createLineupsOperation = <Data extends LineupsResponse>(
  type: OperationType<types.ManagerLineupsResult<Data>, void>,
  getEndpoint: (managerSlug: string, gameweekNumber: number) => string,
) =>
  createOperation(type, async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const managerSlug = selectVexaloSlug(state);
    if (!gameweek || !managerSlug) {
      console.error(`[${type.type}] no gameweek or manager`, gameweek, managerSlug);
      return rejectWithValue('');
    }
    const endpoint = getEndpoint(encodeURIComponent(managerSlug), gameweek.GwNumber);
    const response = getData(await takePrefetchedResponse<Data>(endpoint));
    if (!response) return rejectWithValue(getTimestamp());
    return { gameweek, lineups: dropIncompleteLineups(response), managerSlug, lastFetchTime: getTimestamp() };
  });

/** `managerSlug` has to be URL-encoded. */
export const getFootballLineupsEndpoint = (managerSlug: string, gameweekNumber: number) =>
  `${GET_VX5_RESULTS_ENDPOINT}${managerSlug}/${gameweekNumber}?resizeWidth=${CARD_RESIZE_WIDTH}`;

// Screens should call `updateLineupsResults` instead, which only sends a request if needed.
export const getFootballLineupsResults = createLineupsOperation<FootballLineupsResponse>(
  types.getFootballLineupsResults,
  getFootballLineupsEndpoint,
);
export const getBasketballLineupsResults = createLineupsOperation<AmericanLineupsResponse>(
  types.getBasketballLineupsResults,
  (managerSlug, gameweekNumber) => `${GET_VX5_BASKETBALL_RESULTS_ENDPOINT}${gameweekNumber}&username=${managerSlug}`,
);
export const fetchBaseballLineupsResults = createLineupsOperation<AmericanLineupsResponse>(
  types.fetchBaseballLineupsResults,
  (managerSlug, gameweekNumber) => `${GET_VX5_BASEBALL_RESULTS_ENDPOINT}${gameweekNumber}&username=${managerSlug}`,
);

const LINEUPS_SCREENS = {
  [Sports.VexaloFootball]: {
    fetchLineups: (dispatch: AppDispatch) => dispatch(getFootballLineupsResults()),
    actions: footballLineupsResultsScreenSlice.actions,
  },
  [Sports.VexaloBasketball]: {
    fetchLineups: (dispatch: AppDispatch) => dispatch(getBasketballLineupsResults()),
    actions: basketballLineupsScreenSlice.actions,
  },
  [Sports.VexaloBaseball]: {
    fetchLineups: (dispatch: AppDispatch) => dispatch(fetchBaseballLineupsResults()),
    actions: baseballLineupsScreenSlice.actions,
  },
} as const satisfies Record<SportWithLineups, object>;

/** Fetches the user's lineups for the selected gameweek if the stored ones may be out of date. */
export const updateLineupsResults =
  (sport: SportWithLineups): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { fetchLineups, actions } = LINEUPS_SCREENS[sport];
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return console.error('[updateLineupsResults] No gameweek selected');
    const { lastFetchTime, receivedAt, hasFailed } = selectLineupsScreenState(state, sport);
    const lineupsReceivedAt = receivedAt[gameweek.id];
    // `lastFetchTime` may belong to another gameweek, so it only counts if the request for this one has failed.
    if (getShouldRefreshGameweekData(hasFailed ? lastFetchTime : lineupsReceivedAt, gameweek, lineupsReceivedAt))
      return fetchLineups(dispatch);
    return void dispatch(actions.settled());
  };

/**
 * Handles pull to refresh. If there are no lineups or they have failed to load, they are always fetched again, because
 * the user may just have entered some.
 */
export const refreshLineupsResults =
  (sport: SportWithLineups, hasFailed: boolean): AppThunk =>
  async (dispatch, getState) => {
    const { fetchLineups, actions } = LINEUPS_SCREENS[sport];
    const hasLineups = !!selectLineupResults(getState(), selectVexaloSlug(getState()) ?? '', sport)?.lineupsCount;
    dispatch(actions.setRefreshing(true));
    await (hasFailed || !hasLineups ? fetchLineups(dispatch) : dispatch(updateLineupsResults(sport)));
  };

/**
 * Sends a request that hides or unhides a lineup or league. Returns whether the server accepted it, and shows an error
 * if it didn't.
 */
const saveVisibility = async ({ dispatch }: ThunkContext, request: Omit<ChangeRequest, 'method'>) =>
  (await dispatch(sendChange({ ...request, method: RestMethods.Post }))) !== undefined;
const createLineupVisibilityOperation = (type: typeof types.hideLineup, endpoint: string) =>
  createOperation(type, async ({ lineupId }, context) => {
    const body = { lineupId, sport: selectSportOfLineup(context.getState(), lineupId) };
    const isSaved = await saveVisibility(context, { endpoint, body, queueKey: lineupId });
    return isSaved ? { lineupId } : context.rejectWithValue('');
  });
const createLeagueVisibilityOperation = (type: typeof types.hideLongTermLeague, path: string, suffix: string) =>
  createOperation(type, async (league, context) => {
    const endpoint = path + encodeURIComponent(league.leagueId) + suffix;
    const isSaved = await saveVisibility(context, { endpoint, queueKey: league.leagueId });
    return isSaved ? league : context.rejectWithValue('');
  });

export const hideLineup = createLineupVisibilityOperation(types.hideLineup, POST_VX5_HIDE_LINEUP);
export const unHideLineup = createLineupVisibilityOperation(types.unHideLineup, POST_VX5_UNHIDE_LINEUP);
export const hideLongTermLeague = createLeagueVisibilityOperation(
  types.hideLongTermLeague,
  POST_HIDE_LONG_TERM_LEAGUE,
  '/hide',
);
export const unhideLongTermLeague = createLeagueVisibilityOperation(
  types.unhideLongTermLeague,
  POST_UNHIDE_LONG_TERM_LEAGUE,
  '/unhide',
);
