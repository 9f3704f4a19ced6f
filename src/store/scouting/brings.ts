import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getPlayersForPlayerFinder, getTrendingPlayers, refetchPlayersForPlayerFinder } from './operationTypes';

brings([getPlayersForPlayerFinder, refetchPlayersForPlayerFinder], {
  alerts: (rows) => alertsIn(rows),
  favourites: (rows) => favouritesIn(rows),
});
brings(getTrendingPlayers, {
  alerts: (rows) => alertsIn(rows, 'has_player_alerts'),
  favourites: (rows) => favouritesIn(rows, 'is_favorite'),
});
