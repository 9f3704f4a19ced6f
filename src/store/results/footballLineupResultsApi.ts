import { GET_LINEUP_RESULTS_ENDPOINT } from '@/api/endpoints';
import type { FootballLineupResultsResponse } from '@/records/results';
import { apiSlice } from '@/store/apiSlice';

export const footballLineupResultsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Fetches the cards of a lineup from any gameweek. */
    getFootballLineupResults: build.query<FootballLineupResultsResponse, { id: string }>({
      query: ({ id }) => ({ endpoint: GET_LINEUP_RESULTS_ENDPOINT + encodeURIComponent(id), requiredField: 'players' }),
    }),
  }),
});

export const { useGetFootballLineupResultsQuery } = footballLineupResultsApi;
