import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT } from '@/api/endpoints';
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
  }),
});

export const { useSearchManagersQuery } = managersApi;
