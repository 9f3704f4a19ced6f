import { GET_CARDS_OWNED_ENDPOINT, GET_PLAYER_INFO_ENDPOINT, GET_PLAYER_PRICES_ENDPOINT } from '@/api/endpoints';
import { withValues } from '@/api/withValues';
import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord, PlayerPricesAnswer } from '@/records/players';
import { apiSlice } from '@/store/apiSlice';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { selectCardsOwnedById } from './selectors';

/**
 * What screens ask about one player. The answers fill the caches of this folder, where they are read. Each player page
 * asks for itself, by its route key.
 */
export const playersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerInfo: build.query<PlayerInfoRecord, { playerId: string; routeId?: string }>({
      query: ({ playerId }) => ({ endpoint: GET_PLAYER_INFO_ENDPOINT + encodeURIComponent(playerId), needs: 'player' }),
      // His page goes on from the id, also where the answer doesn't repeat it.
      transformResponse: (info: PlayerInfoRecord, _, { playerId }) => ({
        ...info,
        player: { ...info.player, PlayerId: info.player.PlayerId || playerId },
      }),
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
    getCardsOwned: build.query<OwnedCardRecord[], { playerId: string; slug: string }>({
      query: ({ playerId, slug }) => ({
        endpoint: `${GET_CARDS_OWNED_ENDPOINT}${[playerId, slug].map(encodeURIComponent).join('/')}?withDetails=true`,
        isList: true,
      }),
      transformResponse: (cards: OwnedCardRecord[]) => entriesWith(cards, 'card'),
    }),
  }),
});

export const { useGetPlayerInfoQuery, useGetPlayerPricesQuery } = playersApi;

/** The manager's cards of a player. Whoever holds none is no failure, though it could not be had anew. */
export const useCardsOwned = (playerId: string) => {
  const slug = useAppSelector(selectVexaloSlug);
  const cards = useAppSelector((state) => selectCardsOwnedById(state, playerId)?.cards);
  const request = playersApi.useGetCardsOwnedQuery(
    { playerId, slug },
    { skip: !playerId || !slug, refetchOnMountOrArgChange: true },
  );
  return { ...request, currentData: cards, isError: request.isError && !cards };
};
