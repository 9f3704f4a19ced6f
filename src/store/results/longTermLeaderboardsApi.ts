import { GET_ALL_LONG_TERM_LEAGUES_ENDPOINT, GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT } from '@/api/endpoints';
import type { LeagueProgressRecord, LongTermLeaguesAnswer } from '@/records/leaderboards';
import { apiSlice } from '@/store/apiSlice';

/** What stands above the ranking of a month-long league. */
export const longTermLeaderboardsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getAllLongTermLeagues: build.query<LongTermLeaguesAnswer, { vexaloSlug: string }>({
      query: ({ vexaloSlug }) => ({ endpoint: GET_ALL_LONG_TERM_LEAGUES_ENDPOINT + encodeURIComponent(vexaloSlug) }),
    }),
    getLongTermLeaderboardProgress: build.query<LeagueProgressRecord, { id: string }>({
      query: ({ id }) => ({
        endpoint: `${GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT}${encodeURIComponent(id)}/progress`,
        needs: 'totalGw',
      }),
    }),
  }),
});

export const { useGetAllLongTermLeaguesQuery, useGetLongTermLeaderboardProgressQuery } = longTermLeaderboardsApi;
