import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getPlayersForPlayerFinder, getTrendingPlayers } from './operationTypes';

brings(getPlayersForPlayerFinder, { alerts: (rows) => alertsIn(rows), favourites: (rows) => favouritesIn(rows) });
brings(getTrendingPlayers, {
  alerts: (rows) => alertsIn(rows, 'has_player_alerts'),
  favourites: (rows) => favouritesIn(rows, 'is_favorite'),
});
