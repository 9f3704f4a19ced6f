import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags, flattenRows } from '@/utils/playerRows';
import { getTeamInfo, getTeamRoster } from './operationTypes';

providesRecords(getTeamInfo, { teams: ({ team }) => [team] });
providesRecords(getTeamRoster, {
  alerts: ({ roster }) => extractPriceAlertFlags(flattenRows(roster), 'hasPriceAlerts'),
  favourites: ({ roster }) => extractFavoriteFlags(flattenRows(roster)),
});
