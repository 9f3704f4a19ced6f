import { emptied } from '@/store/signOut';
import { favoritePlayersSlice } from './favoritePlayersSlice';
import { scoutWatchlistsSlice } from './scoutWatchlistsSlice';
import { watchlistsSlice } from './watchlistsSlice';

export const watchlists = {
  favoritePlayers: emptied(favoritePlayersSlice),
  scoutWatchlists: emptied(scoutWatchlistsSlice),
  watchlists: emptied(watchlistsSlice),
};
