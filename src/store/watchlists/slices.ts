import { clearOnSignOut } from '@/store/signOut';
import { favoritePlayersSlice } from './favoritePlayersSlice';
import { scoutWatchlistsSlice } from './scoutWatchlistsSlice';
import { watchlistPageSlice } from './watchlistPageSlice';
import { watchlistsSlice } from './watchlistsSlice';

// `scoutWatchlists`, `watchlistPage` and `watchlists` share one slice name, so their actions must have different names.
export const watchlists = {
  favoritePlayers: clearOnSignOut(favoritePlayersSlice),
  scoutWatchlists: clearOnSignOut(scoutWatchlistsSlice),
  watchlistPage: clearOnSignOut(watchlistPageSlice),
  watchlists: clearOnSignOut(watchlistsSlice),
};
