import {
  GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
  POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { getList, QBApi, RestMethods } from '@/api/QBApi';
import type { PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { apiSlice } from '@/store/apiSlice';
import { waitForQueuedChanges } from '@/store/createQueue';
import { fetchUntilUnchanged } from '@/store/latestRequest';
import type { AppThunk } from '@/store/store';
import { setFavoritePlayer } from './favoritePlayersSlice';
import { sendPlayerWatchlistChange, WATCHLIST_CHANGES_KEY } from './listOperations';
import { locallyAddPlayerToWatchlist, locallyRemovePlayerFromWatchlist } from './operations';

export const playerWatchlistLinksApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Returns the user's own enabled watchlists, and whether each of them contains the player. */
    getPlayerLinksToWatchlists: build.query<PlayerWatchlistLinkRecord[], string>({
      // Saving replaces all links, so outdated ones would undo an earlier change.
      queryFn: async (playerId) => {
        await waitForQueuedChanges(WATCHLIST_CHANGES_KEY);
        const endpoint = GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT + encodeURIComponent(playerId);
        const links = await fetchUntilUnchanged(WATCHLIST_CHANGES_KEY, async () =>
          getList(await QBApi<PlayerWatchlistLinkRecord[]>({ endpoint })),
        );
        return links
          ? { data: links.map((link) => ({ ...link, isItemInWatchlist: !!link.isItemInWatchlist })) }
          : { error: 'No links' };
      },
      keepUnusedDataFor: 0,
    }),
  }),
});
export const { useGetPlayerLinksToWatchlistsQuery } = playerWatchlistLinksApi;

interface PlayerWatchlistLinksChange {
  playerId: string;
  /** The user's own enabled watchlists, and whether each of them contained the player before the change. */
  links: readonly PlayerWatchlistLinkRecord[];
  /** The watchlists that should contain the player. The player is removed from the other watchlists in `links`. */
  watchlistIds: readonly string[];
}
/**
 * Saves which watchlists contain a player. Resolves to whether the server accepted the change. If not, an error message
 * is shown.
 */
export const savePlayerLinksToWatchlists =
  ({ playerId, links, watchlistIds }: PlayerWatchlistLinksChange): AppThunk<Promise<boolean>> =>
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
