import {
  GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
  POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { apiSlice } from '@/store/apiSlice';
import type { PlainOperation } from '@/store/store';
import { setFavoritePlayer } from './favoritePlayersSlice';
import { changeLists } from './listOperations';
import { locallyAddPlayerToWatchlist, locallyRemovePlayerFromWatchlist } from './operations';

export const playerLinksApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Which of the manager's own lists hold a player. Asked for anew each time. */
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

interface Choice {
  playerId: string;
  /** All of the manager's lists, as they were. */
  links: readonly PlayerWatchlistLinkRecord[];
  /** Those that are to hold him; he leaves all others. */
  watchlistIds: readonly string[];
}
/** Gives whether the server has agreed. What it refuses is told. */
export const savePlayerLinksToWatchlists =
  ({ playerId, links, watchlistIds }: Choice): PlainOperation<Promise<boolean>> =>
  async (dispatch) => {
    const request = {
      endpoint: POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT,
      method: RestMethods.Post,
      body: { itemId: playerId, watchlistIds },
    };
    if (!(await dispatch(changeLists(request)))) return false;
    for (const { id, isItemInWatchlist } of links) {
      const isChosen = watchlistIds.includes(id);
      if (isChosen === isItemInWatchlist) continue;
      dispatch((isChosen ? locallyAddPlayerToWatchlist : locallyRemovePlayerFromWatchlist)(playerId, id));
    }
    dispatch(setFavoritePlayer({ id: playerId, isFavorite: watchlistIds.length > 0 }));
    return true;
  };
