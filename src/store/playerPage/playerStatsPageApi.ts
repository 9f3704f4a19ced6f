import { GET_PLAYER_NEWS_ENDPOINT } from '@/api/endpoints';
import type { PlayerNewsRecord } from '@/records/playerPage';
import { apiSlice } from '@/store/apiSlice';

export const playerStatsPageApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerNews: build.query<PlayerNewsRecord[], string>({
      query: (playerId) => ({ endpoint: GET_PLAYER_NEWS_ENDPOINT + encodeURIComponent(playerId), isList: true }),
    }),
  }),
});

export const { useGetPlayerNewsQuery } = playerStatsPageApi;
