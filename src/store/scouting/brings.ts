import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getPlayersForPlayerFinder } from './operationTypes';

brings(getPlayersForPlayerFinder, { alerts: (rows) => alertsIn(rows), favourites: (rows) => favouritesIn(rows) });
