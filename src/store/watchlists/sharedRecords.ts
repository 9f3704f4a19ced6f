import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags } from '@/utils/playerRows';
import { getPlayerFavoriteStatus, getWatchlistPlayers } from './operationTypes';

providesRecords(getWatchlistPlayers, {
  alerts: ({ players }) => extractPriceAlertFlags(players),
  favourites: ({ players }) => extractFavoriteFlags(players),
});

providesRecords(getPlayerFavoriteStatus, { favourites: (isFavorite, id) => [{ id, isFavorite }] });
