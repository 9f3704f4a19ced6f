import { emptied } from '@/store/signOut';
import { favoritePlayersSlice } from './favoritePlayersSlice';
import { scoutWatchlistsSlice } from './scoutWatchlistsSlice';
import { watchlistPageSlice } from './watchlistPageSlice';
import { watchlistsSlice } from './watchlistsSlice';

// The slices of `scoutWatchlists`, `watchlistPage` and `watchlists` bear one name, so no two of their actions may.
export const watchlists = {
  favoritePlayers: emptied(favoritePlayersSlice),
  scoutWatchlists: emptied(scoutWatchlistsSlice),
  watchlistPage: emptied(watchlistPageSlice),
  watchlists: emptied(watchlistsSlice),
};
