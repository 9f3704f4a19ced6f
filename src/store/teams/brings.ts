import { brings } from '@/store/brings';
import { alertsIn, favouritesIn, rowsOf } from '@/utils/playerRows';
import { getTeamRoster } from './operationTypes';

brings(getTeamRoster, {
  alerts: ({ roster }) => alertsIn(rowsOf(roster), 'hasPriceAlerts'),
  favourites: ({ roster }) => favouritesIn(rowsOf(roster)),
});
