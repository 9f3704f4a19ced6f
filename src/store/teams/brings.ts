import { brings } from '@/store/brings';
import { alertsIn, favouritesIn, rowsOf } from '@/utils/playerRows';
import { getTeamInfo, getTeamRoster } from './operationTypes';

brings(getTeamInfo, { teams: ({ team }) => [team] });
brings(getTeamRoster, {
  alerts: ({ roster }) => alertsIn(rowsOf(roster), 'hasPriceAlerts'),
  favourites: ({ roster }) => favouritesIn(rowsOf(roster)),
});
