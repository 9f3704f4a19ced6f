import { apiConfig } from '@/api/apiConfig';
import {
  GET_AUTOCOMPLETE_SEARCH_ENDPOINT,
  GET_MANAGER_INFO_ENDPOINT,
  GET_VX5_BASKETBALL_RESULTS_ENDPOINT,
  GET_VX5_RESULTS_ENDPOINT,
  SEARCH_MANAGER_ENDPOINT,
} from '@/api/endpoints';
import type { FootballLineupsAnswer, ListedManager, ManagerDetails, AmericanLineupsAnswer } from '@/records/results';
import type { AutocompleteAnswer, AutocompleteResultRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';
import { askUnchanged } from '@/store/askNewest';
import { footballLineupsOf, HIDDEN } from './lineupsOperations';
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
        const question = { endpoint, needs: 'lineups', nullIsEmpty: true };
        const { data, error, meta } = await askUnchanged(HIDDEN, async () => ask(question));
        return data ? { data: withoutOddLineups(data as FootballLineupsAnswer), meta } : { error, meta };
      },
    }),
    getManagerBasketballLineupsResults: build.query<AmericanLineupsAnswer, ManagerInGameweek>({
      query: ({ managerSlug, gameweek }) => ({
        endpoint: `${GET_VX5_BASKETBALL_RESULTS_ENDPOINT}${gameweek.GwNumber}&username=${encodeURIComponent(managerSlug)}`,
        needs: 'lineups',
        nullIsEmpty: true,
      }),
      transformResponse: withoutOddLineups<AmericanLineupsAnswer>,
    }),
    /** The manager of exactly this name, if there is one. */
    findManager: build.query<ListedManager | null, string>({
      query: (name) => ({ endpoint: SEARCH_MANAGER_ENDPOINT + encodeURIComponent(name) }),
      transformResponse: (manager: ListedManager) => (manager.CreationDate ? manager : null),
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
