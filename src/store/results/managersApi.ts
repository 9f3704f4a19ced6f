import { apiConfig } from '@/api/apiConfig';
import {
  GET_AUTOCOMPLETE_SEARCH_ENDPOINT,
  GET_MANAGER_INFO_ENDPOINT,
  GET_VX5_BASKETBALL_RESULTS_ENDPOINT,
  GET_VX5_RESULTS_ENDPOINT,
  SEARCH_MANAGER_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, getData } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  FootballLineupsResponse,
  ManagerSummary,
  ManagerIdentity,
  AmericanLineupsResponse,
} from '@/records/results';
import type { AutocompleteResponse, AutocompleteResultRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppThunk } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { shouldRefetchStandings } from '@/utils/gameweeks';
import { dropIncompleteLineups } from './dropIncompleteLineups';
import { getFootballLineupsEndpoint, updateLineupsResults } from './lineupsOperations';
import { selectLineupsScreenState, type SportWithLineups } from './lineupsSelectors';
import type { ManagerLineupsRequest } from './operationTypes';

const NO_MANAGERS: AutocompleteResultRecord[] = [];

/** Requests for searching managers, and for their details and lineups. */
const managersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    searchManagers: build.query<AutocompleteResultRecord[], { text: string; limit?: number }>({
      query: ({ text, limit }) => ({
        api: apiConfig.searchApi,
        endpoint: `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text)}${limit ? `&limit=${limit}&type=user` : ''}`,
      }),
      transformResponse: ({ user }: AutocompleteResponse) => user ?? NO_MANAGERS,
    }),
    getManagerDetails: build.query<ManagerIdentity, { managerSlug: string }>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_INFO_ENDPOINT + encodeURIComponent(managerSlug),
        requiredField: 'manager',
      }),
      transformResponse: ({ manager }: { manager: ManagerIdentity }) => manager,
    }),
    // The lineup slices store the responses to the next two queries.
    getManagerFootballLineupsResults: build.query<FootballLineupsResponse, ManagerLineupsRequest>({
      query: ({ managerSlug, gameweek, isOwn }) => {
        const slug = encodeURIComponent(managerSlug);
        // The user's own lineups have the same URL as in their lineups list, including the parameter that resizes the
        // card pictures.
        const endpoint = isOwn
          ? getFootballLineupsEndpoint(slug, gameweek.GwNumber)
          : `${GET_VX5_RESULTS_ENDPOINT}${slug}/${gameweek.GwNumber}`;
        return { endpoint };
      },
      transformResponse: (response: FootballLineupsResponse) => dropIncompleteLineups(response),
    }),
    getManagerBasketballLineupsResults: build.query<AmericanLineupsResponse, ManagerLineupsRequest>({
      query: ({ managerSlug, gameweek }) => ({
        endpoint: `${GET_VX5_BASKETBALL_RESULTS_ENDPOINT}${gameweek.GwNumber}&username=${encodeURIComponent(managerSlug)}`,
      }),
      transformResponse: (response: AmericanLineupsResponse) => dropIncompleteLineups(response),
    }),
    /**
     * Returns the manager with exactly this name, or `null`. The server may respond to an unknown name with an error.
     */
    findManager: build.query<ManagerSummary | null, string>({
      queryFn: async (name) => {
        const result = await QBApi<ManagerSummary>({ endpoint: SEARCH_MANAGER_ENDPOINT + encodeURIComponent(name) });
        if (hasError(result) && ![200, 400, 404, 422].includes(result.status ?? 0)) return { error: result.error };
        const manager = getData(result);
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

type ManagerLineupsQuery = typeof managersApi.endpoints.getManagerFootballLineupsResults;
/** Lineup queries by sport. Other managers' baseball lineups can't be viewed. */
const MANAGER_LINEUPS_QUERIES: Partial<Record<Sports, ManagerLineupsQuery>> = {
  [Sports.VexaloFootball]: managersApi.endpoints.getManagerFootballLineupsResults,
  // The cast is safe, because only the response types differ, and only the slices read the responses.
  [Sports.VexaloBasketball]: managersApi.endpoints.getManagerBasketballLineupsResults as unknown as ManagerLineupsQuery,
};
/** Refetches a manager's lineups for a gameweek if the stored ones may be out of date. */
export const updateManagerLineups =
  (managerSlug: string, gameweek: GameweekRecord): AppThunk<unknown> =>
  (dispatch, getState) => {
    const state = getState();
    const sport = gameweek.sport as SportWithLineups;
    const isOwn = selectVexaloSlug(state) === managerSlug;
    const queryArg = { gameweek, managerSlug, isOwn };
    const lineupsQuery = MANAGER_LINEUPS_QUERIES[sport];
    const cachedResult = lineupsQuery?.select(queryArg)(state);
    if (cachedResult?.isLoading) return undefined;
    const fetchTime = cachedResult?.fulfilledTimeStamp ?? 0;
    // The user's own lineups may have been fetched by their lineups list instead, which uses a separate request.
    const listFetchTime =
      Date.parse((isOwn && selectLineupsScreenState(state, sport).receivedAt[gameweek.id]) || '') || 0;
    if (!shouldRefetchStandings(gameweek, Math.max(fetchTime, listFetchTime))) return undefined;
    if (isOwn && selectGameweekCenterSelectedGameWeekId(state) === gameweek.id)
      return dispatch(updateLineupsResults(sport));
    return lineupsQuery && dispatch(lineupsQuery.initiate(queryArg, { forceRefetch: true, subscribe: false }));
  };
