import { GET_CARDS_OWNED_ENDPOINT, GET_PLAYER_INFO_ENDPOINT, GET_PLAYER_PRICES_ENDPOINT } from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord, PlayerPricesResponse } from '@/records/players';
import { apiSlice } from '@/store/apiSlice';
import { removePlayerStatsPage } from '@/store/playerPage/playerStatsPageSlice';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { withFields } from '@/utils/withFields';
import { selectCardsOwnedById } from './selectors';

/**
 * Requests about a single player. Screens read the responses from the slices in this folder. Each player page sends its
 * own request for the player's information, identified by its route key.
 */
export const playersApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerInfo: build.query<PlayerInfoRecord, { playerId: string; routeId?: string }>({
      query: ({ playerId }) => ({
        endpoint: GET_PLAYER_INFO_ENDPOINT + encodeURIComponent(playerId),
        requiredField: 'player',
      }),
      // The player page needs the id, which the response may lack.
      transformResponse: (info: PlayerInfoRecord, _, { playerId }) => ({
        ...info,
        player: { ...info.player, PlayerId: info.player.PlayerId || playerId },
      }),
      keepUnusedDataFor: 600,
      // A response that arrives after its page has closed recreates the page's state, which is removed here along with
      // the cached response.
      onCacheEntryAdded: async ({ routeId }, { cacheEntryRemoved, dispatch }) => {
        await cacheEntryRemoved;
        if (routeId) dispatch(removePlayerStatsPage(routeId));
      },
    }),
    getPlayerPrices: build.query<PlayerPricesResponse, { playerId: string }>({
      query: ({ playerId }) => ({ endpoint: fillPathPlaceholders(GET_PLAYER_PRICES_ENDPOINT, { playerId }) }),
      keepUnusedDataFor: 120,
    }),
    getCardsOwned: build.query<OwnedCardRecord[], { playerId: string; slug: string }>({
      query: ({ playerId, slug }) => ({
        endpoint: `${GET_CARDS_OWNED_ENDPOINT}${[playerId, slug].map(encodeURIComponent).join('/')}?withDetails=true`,
        isList: true,
      }),
      transformResponse: (cards: OwnedCardRecord[]) => withFields(cards, 'card'),
    }),
  }),
});

export const { useGetPlayerInfoQuery, useGetPlayerPricesQuery } = playersApi;

/**
 * Returns the user's cards for a player. A failed request only counts as an error if the cards have never been loaded.
 */
export const useCardsOwned = (playerId: string) => {
  const slug = useAppSelector(selectVexaloSlug);
  const cards = useAppSelector((state) => selectCardsOwnedById(state, playerId)?.cards);
  const request = playersApi.useGetCardsOwnedQuery(
    { playerId, slug },
    { skip: !playerId || !slug, refetchOnMountOrArgChange: true },
  );
  return { ...request, currentData: cards, isError: request.isError && !cards };
};
