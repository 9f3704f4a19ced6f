import { GET_PLAYER_INFO_ENDPOINT, GET_PLAYER_PRICES_ENDPOINT } from '@/api/endpoints';
import { withValues } from '@/api/withValues';
import type { PlayerInfoRecord, PlayerPricesAnswer } from '@/records/players';
import { apiSlice } from '@/store/apiSlice';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';

/**
 * What screens ask about one player. The answers fill the caches of this folder, where they are read. Each player page
 * asks for itself, by its route key.
 */
export const playersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerInfo: build.query<PlayerInfoRecord, { playerId: string; routeId?: string }>({
      query: ({ playerId }) => ({ endpoint: GET_PLAYER_INFO_ENDPOINT + encodeURIComponent(playerId), needs: 'player' }),
      keepUnusedDataFor: 600,
      // An answer that comes when its page was left has opened the page's state anew.
      onCacheEntryAdded: async ({ routeId }, { cacheEntryRemoved, dispatch }) => {
        await cacheEntryRemoved;
        if (routeId) dispatch(removePlayerStatsPage(routeId));
      },
    }),
    getPlayerPrices: build.query<PlayerPricesAnswer, { playerId: string }>({
      query: ({ playerId }) => ({ endpoint: withValues(GET_PLAYER_PRICES_ENDPOINT, { playerId }) }),
      keepUnusedDataFor: 120,
    }),
  }),
});

export const { useGetPlayerInfoQuery, useGetPlayerPricesQuery } = playersApi;
