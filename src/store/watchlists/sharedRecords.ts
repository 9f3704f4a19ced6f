import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractFavorites } from '@/utils/playerRows';
import { getPlayerFavoriteStatus, getWatchlistPlayers } from './operationTypes';

providesRecords(getWatchlistPlayers, {
  alerts: ({ players }) => extractPriceAlerts(players),
  favourites: ({ players }) => extractFavorites(players),
});

providesRecords(getPlayerFavoriteStatus, { favourites: (isFavorite, id) => [{ id, isFavorite }] });
