import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractFavorites, flattenRows } from '@/utils/playerRows';
import { getTeamInfo, getTeamRoster } from './operationTypes';

providesRecords(getTeamInfo, { teams: ({ team }) => [team] });
providesRecords(getTeamRoster, {
  alerts: ({ roster }) => extractPriceAlerts(flattenRows(roster), 'hasPriceAlerts'),
  favourites: ({ roster }) => extractFavorites(flattenRows(roster)),
});
