import { askedAhead } from '@/api/askAhead';
import {
  GET_VX5_BASEBALL_RESULTS_ENDPOINT,
  GET_VX5_BASKETBALL_RESULTS_ENDPOINT,
  GET_VX5_RESULTS_ENDPOINT,
  POST_HIDE_LONG_TERM_LEAGUE,
  POST_UNHIDE_LONG_TERM_LEAGUE,
  POST_VX5_HIDE_LINEUP,
  POST_VX5_UNHIDE_LINEUP,
} from '@/api/endpoints';
import { CARD_RESIZE_WIDTH, recordOf, RestMethods, type ApiRequest } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { FootballLineupsAnswer, AmericanLineupsAnswer } from '@/records/results';
import { askUnchanged, noteChange } from '@/store/askNewest';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { operation, type OperationType, type ThunkContext } from '@/store/operation';
import type { AppDispatch, PlainOperation } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { change } from '@/store/utils/change';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { baseballLineupsSlice, basketballLineupsPageSlice } from './americanLineupsScreenSlices';
import { footballLineupsResultsScreenSlice } from './footballLineupsResultsScreenSlice';
import { selectLineupsScreen, selectSportOfLineup, type SportWithLineups } from './lineupsSelectors';
import * as types from './operationTypes';
import { withoutOddLineups, type LineupsAnswer } from './withoutOddLineups';

const now = () => new Date().toISOString();
/** What the manager has hidden meanwhile must not come back with an older answer. */
export const HIDDEN = 'hiddenLineups';

/** The manager's own lineups of the selected gameweek. `endpointOf` is given his slug, fit for an address. */
const lineupsOperation = <Answer extends LineupsAnswer>(
  type: OperationType<types.LineupsOfManager<Answer>, void>,
  endpointOf: (managerSlug: string, gameweekNumber: number) => string,
) =>
  operation(type, async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const managerSlug = selectVexaloSlug(state);
    if (!gameweek || !managerSlug) {
      console.error(`[${type.type}] no gameweek or manager`, gameweek, managerSlug);
      return rejectWithValue('');
    }
    const endpoint = endpointOf(encodeURIComponent(managerSlug), gameweek.GwNumber);
    const answer = await askUnchanged(HIDDEN, async () => recordOf(await askedAhead<Answer>(endpoint)));
    if (!answer) return rejectWithValue(now());
    return { gameweek, lineups: withoutOddLineups(answer), managerSlug, lastFetchTime: now() };
  });

/** `managerSlug` is fit for an address. */
export const footballLineupsOf = (managerSlug: string, gameweekNumber: number) =>
  `${GET_VX5_RESULTS_ENDPOINT}${managerSlug}/${gameweekNumber}?resizeWidth=${CARD_RESIZE_WIDTH}`;

// Screens call `updateLineupsResults` instead.
export const getFootballLineupsResults = lineupsOperation<FootballLineupsAnswer>(
  types.getFootballLineupsResults,
  footballLineupsOf,
);
export const getBasketballLineupsResults = lineupsOperation<AmericanLineupsAnswer>(
  types.getBasketballLineupsResults,
  (slug, number) => `${GET_VX5_BASKETBALL_RESULTS_ENDPOINT}${number}&username=${slug}`,
);
export const fetchBaseballLineupsResults = lineupsOperation<AmericanLineupsAnswer>(
  types.fetchBaseballLineupsResults,
  (slug, number) => `${GET_VX5_BASEBALL_RESULTS_ENDPOINT}${number}&username=${slug}`,
);

const LISTS = {
  [Sports.VexaloFootball]: {
    ask: (dispatch: AppDispatch) => dispatch(getFootballLineupsResults()),
    actions: footballLineupsResultsScreenSlice.actions,
  },
  [Sports.VexaloBasketball]: {
    ask: (dispatch: AppDispatch) => dispatch(getBasketballLineupsResults()),
    actions: basketballLineupsPageSlice.actions,
  },
  [Sports.VexaloBaseball]: {
    ask: (dispatch: AppDispatch) => dispatch(fetchBaseballLineupsResults()),
    actions: baseballLineupsSlice.actions,
  },
} as const satisfies Record<SportWithLineups, object>;

/** Asks for the manager's lineups of the selected gameweek if those held are old enough. */
export const updateLineupsResults =
  (sport: SportWithLineups): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { ask, actions } = LISTS[sport];
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return console.error('[updateLineupsResults] No gameweek selected');
    const { lastFetchTime, answeredAt, hasFailed } = selectLineupsScreen(state, sport);
    const cameAt = answeredAt[gameweek.id];
    // They are no fresher because another gameweek's have just come.
    if (getShouldRefreshGameweekData(hasFailed ? lastFetchTime : cameAt, gameweek, cameAt)) return ask(dispatch);
    return void dispatch(actions.settled());
  };

/** The same when the manager pulls the list. Where it reads that they `failed` to come, they are asked for at once. */
export const pullLineupsResults =
  (sport: SportWithLineups, failed: boolean): PlainOperation =>
  async (dispatch) => {
    const { ask, actions } = LISTS[sport];
    dispatch(actions.setRefreshing(true));
    await (failed ? ask(dispatch) : dispatch(updateLineupsResults(sport)));
  };

/** Whether the server has agreed; a refusal is told. */
const hide = async ({ dispatch }: ThunkContext, request: Omit<ApiRequest, 'method'>) => {
  const isDone = (await dispatch(change({ ...request, method: RestMethods.Post }))) !== undefined;
  if (isDone) noteChange(HIDDEN);
  return isDone;
};
const lineupHiding = (type: typeof types.hideLineup, endpoint: string) =>
  operation(type, async ({ lineupId }, context) => {
    const body = { lineupId, sport: selectSportOfLineup(context.getState(), lineupId) };
    return (await hide(context, { endpoint, body })) ? { lineupId } : context.rejectWithValue('');
  });
const leagueHiding = (type: typeof types.hideLongTermLeague, path: string, end: string) =>
  operation(type, async (league, context) => {
    const endpoint = path + encodeURIComponent(league.leagueId) + end;
    return (await hide(context, { endpoint })) ? league : context.rejectWithValue('');
  });

export const hideLineup = lineupHiding(types.hideLineup, POST_VX5_HIDE_LINEUP);
export const unHideLineup = lineupHiding(types.unHideLineup, POST_VX5_UNHIDE_LINEUP);
export const hideLongTermLeague = leagueHiding(types.hideLongTermLeague, POST_HIDE_LONG_TERM_LEAGUE, '/hide');
export const unhideLongTermLeague = leagueHiding(types.unhideLongTermLeague, POST_UNHIDE_LONG_TERM_LEAGUE, '/unhide');
