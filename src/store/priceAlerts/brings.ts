import { brings } from '@/store/brings';
import { getPlayerFromAlerts } from '@/store/players/playerForms';
import { getTeamFromLite } from '@/utils/teamRecords';
import {
  createPriceAlert,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  getAllPriceAlerts,
  getPlayerPriceAlerts,
} from './operationTypes';

brings(getAllPriceAlerts, {
  players: ({ players }) => players.map(getPlayerFromAlerts),
  alerts: ({ players }) => players.map(({ playerId }) => ({ playerId, hasPriceAlerts: true })),
  teams: ({ players }) => players.map(({ team }) => team && getTeamFromLite(team)),
});

brings(getPlayerPriceAlerts, {
  alerts: ({ alertConfigs }, { playerId }) => [{ playerId, hasPriceAlerts: !!alertConfigs?.length }],
});

brings(createPriceAlert, { isChange: true, alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: true }] });
// There may be others that no list has shown.
brings(deletePriceAlert, {
  isChange: true,
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: undefined }],
});
brings(deleteAllPriceAlertsByPlayerId, {
  isChange: true,
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: false }],
});
