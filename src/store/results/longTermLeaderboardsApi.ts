import { GET_ALL_LONG_TERM_LEAGUES_ENDPOINT, GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT } from '@/api/endpoints';
import type { LeagueProgressRecord, LongTermLeaguesResponse } from '@/records/leaderboards';
import { apiSlice } from '@/store/apiSlice';

/** Requests for the month-long leagues to choose from, and for the progress of the selected one. */
export const longTermLeaderboardsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAllLongTermLeagues: build.query<LongTermLeaguesResponse, { vexaloSlug: string }>({
      query: ({ vexaloSlug }) => ({ endpoint: GET_ALL_LONG_TERM_LEAGUES_ENDPOINT + encodeURIComponent(vexaloSlug) }),
    }),
    getLongTermLeaderboardProgress: build.query<LeagueProgressRecord, { id: string }>({
      query: ({ id }) => ({
        endpoint: `${GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT}${encodeURIComponent(id)}/progress`,
        requiredField: 'totalGw',
      }),
    }),
  }),
});

export const { useGetAllLongTermLeaguesQuery, useGetLongTermLeaderboardProgressQuery } = longTermLeaderboardsApi;
