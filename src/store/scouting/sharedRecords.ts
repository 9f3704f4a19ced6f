import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags } from '@/utils/playerRows';
import { getPlayersForPlayerFinder, getTrendingPlayers, refetchPlayersForPlayerFinder } from './operationTypes';

providesRecords([getPlayersForPlayerFinder, refetchPlayersForPlayerFinder], {
  alerts: (rows) => extractPriceAlertFlags(rows),
  favourites: (rows) => extractFavoriteFlags(rows),
});
providesRecords(getTrendingPlayers, {
  alerts: (rows) => extractPriceAlertFlags(rows, 'has_player_alerts'),
  favourites: (rows) => extractFavoriteFlags(rows, 'is_favorite'),
});
