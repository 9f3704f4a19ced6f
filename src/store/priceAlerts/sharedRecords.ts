import { getPlayerFromPriceAlertPlayer } from '@/store/players/playerConversions';
import { providesRecords } from '@/store/sharedRecords';
import { getTeamFromCamelCase } from '@/utils/teamRecords';
import { withFields } from '@/utils/withFields';
import {
  createPriceAlert,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  getAllPriceAlerts,
  getPlayerPriceAlerts,
} from './operationTypes';

providesRecords(getAllPriceAlerts, {
  players: ({ players }) => players.map(getPlayerFromPriceAlertPlayer),
  alerts: ({ players }) => players.map(({ playerId }) => ({ playerId, hasPriceAlerts: true })),
  teams: ({ players }) => players.map(({ team }) => team && getTeamFromCamelCase(team)),
});

providesRecords(getPlayerPriceAlerts, {
  players: ({ players }) => withFields(Object.values(players ?? {}), 'playerId').map(getPlayerFromPriceAlertPlayer),
  alerts: ({ alertConfigs }, { playerId }) => [{ playerId, hasPriceAlerts: !!alertConfigs?.length }],
});

providesRecords(createPriceAlert, {
  isChange: true,
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: true }],
});
// `hasPriceAlerts` becomes `undefined`, because the player may have other alerts that haven't been fetched.
providesRecords(deletePriceAlert, {
  isChange: true,
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: undefined }],
});
providesRecords(deleteAllPriceAlertsByPlayerId, {
  isChange: true,
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: false }],
});
