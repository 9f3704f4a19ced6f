import type { WatchlistRecord } from '@/records/watchlists';
import type { RootState } from '@/store/store';
import { favoritePlayersAdapter } from './favoritePlayersSlice';
import { watchlistsAdapter } from './watchlistsSlice';

export const { selectAll: selectAllWatchlists, selectEntities: selectWatchlistEntities } =
  watchlistsAdapter.getSelectors((state: RootState) => state.watchlists);
export const selectWatchlistById = (state: RootState, id: string): WatchlistRecord | undefined =>
  state.watchlists.entities[id];
export const selectWatchlistIsFollowed = (state: RootState, id: string) =>
  selectWatchlistById(state, id)?.isFollowed ?? false;
/**
 * Joins the update times of the watchlists into one string. Lists that are filtered by watchlist compare it to detect
 * added or removed players.
 */
export const selectWatchlistUpdateTimes = (state: RootState, ids: readonly string[] = []) =>
  ids.map((id) => selectWatchlistById(state, id)?.updated).join();

/** Returns the player's favorite status, or `undefined` if it must still be fetched. */
export const selectFavoritePlayer = (state: RootState, playerId: string) =>
  favoritePlayersAdapter.selectById(state.favoritePlayers, playerId);
