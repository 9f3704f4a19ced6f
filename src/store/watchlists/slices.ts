import { emptied } from '@/store/signOut';
import { favoritePlayersSlice } from './favoritePlayersSlice';
import { watchlistPlayers } from './pagePlayers';
import { scoutWatchlistsSlice } from './scoutWatchlistsSlice';
import { watchlistPageSlice } from './watchlistPageSlice';
import { watchlistsSlice } from './watchlistsSlice';

export const watchlists = {
  favoritePlayers: emptied(favoritePlayersSlice),
  scoutWatchlists: emptied(scoutWatchlistsSlice),
  watchlistPlayers: emptied(watchlistPlayers.slice),
  watchlistPage: emptied(watchlistPageSlice),
  watchlists: emptied(watchlistsSlice),
};
