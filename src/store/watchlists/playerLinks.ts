import {
  GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
  POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { apiSlice } from '@/store/apiSlice';
import type { AppThunk } from '@/store/store';
import { setFavoritePlayer } from './favoritePlayersSlice';
import { sendPlayerWatchlistChange } from './listOperations';
import { locallyAddPlayerToWatchlist, locallyRemovePlayerFromWatchlist } from './operations';

export const playerLinksApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Returns all of the user's own watchlists, and whether each of them contains the player. Never cached. */
    getPlayerLinksToWatchlists: build.query<PlayerWatchlistLinkRecord[], string>({
      query: (playerId) => ({
        endpoint: GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT + encodeURIComponent(playerId),
        isList: true,
      }),
      transformResponse: (links: PlayerWatchlistLinkRecord[]) =>
        links.map((link) => ({ ...link, isItemInWatchlist: !!link.isItemInWatchlist })),
      keepUnusedDataFor: 0,
    }),
  }),
});
export const { useGetPlayerLinksToWatchlistsQuery } = playerLinksApi;

interface PlayerLinksChange {
  playerId: string;
  /** All of the user's own watchlists, with the flags from before the change. */
  links: readonly PlayerWatchlistLinkRecord[];
  /** The watchlists that should contain the player. The player is removed from all others. */
  watchlistIds: readonly string[];
}
/**
 * Saves which watchlists contain a player. Resolves to whether the server accepted the change. If not, an error message
 * is shown.
 */
export const savePlayerLinksToWatchlists =
  ({ playerId, links, watchlistIds }: PlayerLinksChange): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const request = {
      endpoint: POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
      method: RestMethods.Post,
      body: { itemId: playerId, watchlistIds },
    };
    if (!(await dispatch(sendPlayerWatchlistChange(request)))) return false;
    for (const { id, isItemInWatchlist } of links) {
      const isSelected = watchlistIds.includes(id);
      if (isSelected === isItemInWatchlist) continue;
      dispatch((isSelected ? locallyAddPlayerToWatchlist : locallyRemovePlayerFromWatchlist)(playerId, id));
    }
    dispatch(setFavoritePlayer({ id: playerId, isFavorite: watchlistIds.length > 0 }));
    return true;
  };
