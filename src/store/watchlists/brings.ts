import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getPlayerFavoriteStatus, getWatchlistPlayers } from './operationTypes';

brings(getWatchlistPlayers, {
  alerts: ({ players }) => alertsIn(players),
  favourites: ({ players }) => favouritesIn(players),
});

brings(getPlayerFavoriteStatus, { favourites: (isFavorite, id) => [{ id, isFavorite }] });
