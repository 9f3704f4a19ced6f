import { apiConfig } from '@/api/apiConfig';
import {
  GET_AUTOCOMPLETE_SEARCH_ENDPOINT,
  GET_MANAGER_INFO_ENDPOINT,
  GET_VX5_BASKETBALL_RESULTS_ENDPOINT,
  GET_VX5_RESULTS_ENDPOINT,
  SEARCH_MANAGER_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type { FootballLineupsAnswer, ListedManager, ManagerDetails, AmericanLineupsAnswer } from '@/records/results';
import type { AutocompleteAnswer, AutocompleteResultRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';
import { askUnchanged } from '@/store/askNewest';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import type { PlainOperation } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { areStandingsOld } from '@/utils/gameweeks';
import { footballLineupsOf, HIDDEN, updateLineupsResults } from './lineupsOperations';
import { selectLineupsScreen, type SportWithLineups } from './lineupsSelectors';
import type { ManagerInGameweek } from './operationTypes';
import { withoutOddLineups } from './withoutOddLineups';

const NOBODY: AutocompleteResultRecord[] = [];

/** What screens ask about other managers. */
const managersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    searchManagers: build.query<AutocompleteResultRecord[], { text: string; limit?: number }>({
      query: ({ text, limit }) => ({
        api: apiConfig.searchApi,
        endpoint: `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text)}${limit ? `&limit=${limit}&type=user` : ''}`,
      }),
      transformResponse: ({ user }: AutocompleteAnswer) => user ?? NOBODY,
    }),
    getManagerDetails: build.query<ManagerDetails, { managerSlug: string }>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_INFO_ENDPOINT + encodeURIComponent(managerSlug),
        needs: 'manager',
      }),
      transformResponse: ({ manager }: { manager: ManagerDetails }) => manager,
    }),
    // The slices of the lineups keep what these bring.
    getManagerFootballLineupsResults: build.query<FootballLineupsAnswer, ManagerInGameweek>({
      queryFn: async ({ managerSlug, gameweek, isOwn }, _, __, ask) => {
        const slug = encodeURIComponent(managerSlug);
        // His own come as his list asks for them, with the pictures that it shows.
        const endpoint = isOwn
          ? footballLineupsOf(slug, gameweek.GwNumber)
          : `${GET_VX5_RESULTS_ENDPOINT}${slug}/${gameweek.GwNumber}`;
        const { data, error, meta } = await askUnchanged(HIDDEN, async () => ask({ endpoint }));
        return data ? { data: withoutOddLineups(data as FootballLineupsAnswer), meta } : { error, meta };
      },
    }),
    getManagerBasketballLineupsResults: build.query<AmericanLineupsAnswer, ManagerInGameweek>({
      query: ({ managerSlug, gameweek }) => ({
        endpoint: `${GET_VX5_BASKETBALL_RESULTS_ENDPOINT}${gameweek.GwNumber}&username=${encodeURIComponent(managerSlug)}`,
      }),
      transformResponse: withoutOddLineups<AmericanLineupsAnswer>,
    }),
    /** The manager of exactly this name, if there is one. Where there is none, the server may say so by a refusal. */
    findManager: build.query<ListedManager | null, string>({
      queryFn: async (name) => {
        const result = await QBApi<ListedManager>({ endpoint: SEARCH_MANAGER_ENDPOINT + encodeURIComponent(name) });
        if (hasError(result) && ![200, 400, 404, 422].includes(result.status ?? 0)) return { error: result.error };
        const manager = recordOf(result);
        return { data: manager?.CreationDate ? manager : null };
      },
    }),
  }),
});

export const {
  useLazyFindManagerQuery,
  useSearchManagersQuery,
  useGetManagerDetailsQuery,
  useGetManagerFootballLineupsResultsQuery,
  useGetManagerBasketballLineupsResultsQuery,
} = managersApi;

type LineupsRequest = typeof managersApi.endpoints.getManagerFootballLineupsResults;
/** By sport. Nobody sees another manager's lineups of baseball. */
const LINEUPS_REQUESTS: Partial<Record<Sports, LineupsRequest>> = {
  [Sports.VexaloFootball]: managersApi.endpoints.getManagerFootballLineupsResults,
  // Only its answer is of another type, which the slices read.
  [Sports.VexaloBasketball]: managersApi.endpoints.getManagerBasketballLineupsResults as unknown as LineupsRequest,
};
/** Asks for a manager's lineups of a gameweek if those held can have changed since. */
export const updateLineupsOf =
  (managerSlug: string, gameweek: GameweekRecord): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const state = getState();
    const sport = gameweek.sport as SportWithLineups;
    const isOwn = selectVexaloSlug(state) === managerSlug;
    const question = { gameweek, managerSlug, isOwn };
    const request = LINEUPS_REQUESTS[sport];
    const asked = request?.select(question)(state);
    if (asked?.isLoading) return undefined;
    const time = asked?.fulfilledTimeStamp ?? 0;
    // The list of the manager's own has a question of its own.
    const listTime = Date.parse((isOwn && selectLineupsScreen(state, sport).answeredAt[gameweek.id]) || '') || 0;
    if (!areStandingsOld(gameweek, Math.max(time, listTime))) return undefined;
    if (isOwn && selectGameweekCenterSelectedGameWeekId(state) === gameweek.id)
      return dispatch(updateLineupsResults(sport));
    return request && dispatch(request.initiate(question, { forceRefetch: true, subscribe: false }));
  };
