import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractFavorites } from '@/utils/playerRows';
import { getPlayersForPlayerFinder, getTrendingPlayers, refetchPlayersForPlayerFinder } from './operationTypes';

providesRecords([getPlayersForPlayerFinder, refetchPlayersForPlayerFinder], {
  alerts: (rows) => extractPriceAlerts(rows),
  favourites: (rows) => extractFavorites(rows),
});
providesRecords(getTrendingPlayers, {
  alerts: (rows) => extractPriceAlerts(rows, 'has_player_alerts'),
  favourites: (rows) => extractFavorites(rows, 'is_favorite'),
});
