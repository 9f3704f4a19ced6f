import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT, SEARCH_MANAGER_ENDPOINT } from '@/api/endpoints';
import type { ListedManager } from '@/records/results';
import type { AutocompleteAnswer, AutocompleteResultRecord } from '@/records/scouting';
import { apiSlice } from '@/store/apiSlice';

const NOBODY: AutocompleteResultRecord[] = [];

/** What screens ask about other managers. */
export const managersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    searchManagers: build.query<AutocompleteResultRecord[], { text: string; limit?: number }>({
      query: ({ text, limit }) => ({
        api: apiConfig.searchApi,
        endpoint: `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text)}${limit ? `&limit=${limit}&type=user` : ''}`,
      }),
      transformResponse: ({ user }: AutocompleteAnswer) => user ?? NOBODY,
    }),
    /** The manager of exactly this name, if there is one. */
    findManager: build.query<ListedManager | null, string>({
      query: (name) => ({ endpoint: SEARCH_MANAGER_ENDPOINT + encodeURIComponent(name) }),
      transformResponse: (manager: ListedManager) => (manager.CreationDate ? manager : null),
    }),
  }),
});

export const { useLazyFindManagerQuery, useSearchManagersQuery } = managersApi;
