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
/** For what they filter: another text once one of them has changed, since players come into them and leave them. */
export const selectWhenWatchlistsChanged = (state: RootState, ids: readonly string[] = []) =>
  ids.map((id) => selectWatchlistById(state, id)?.updated).join();

/** Nothing when no answer has named the player yet: only then is it worth asking. */
export const selectFavoritePlayer = (state: RootState, playerId: string) =>
  favoritePlayersAdapter.selectById(state.favoritePlayers, playerId);
