import { GET_LINEUP_RESULTS_ENDPOINT } from '@/api/endpoints';
import type { FootballLineupResultsAnswer } from '@/records/results';
import { apiSlice } from '@/store/apiSlice';

export const footballLineupResultsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** The cards of a lineup of any gameweek. */
    getFootballLineupResults: build.query<FootballLineupResultsAnswer, { id: string }>({
      query: ({ id }) => ({ endpoint: GET_LINEUP_RESULTS_ENDPOINT + encodeURIComponent(id), needs: 'players' }),
    }),
  }),
});

export const { useGetFootballLineupResultsQuery } = footballLineupResultsApi;
