import { brings } from '@/store/brings';
import { getPlayerFromAlerts, getTeamFromAlerts } from '@/store/players/playerForms';
import {
  createPriceAlert,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  getAllPriceAlerts,
} from './operationTypes';

brings(getAllPriceAlerts, {
  players: ({ players }) => players.map(getPlayerFromAlerts),
  teams: ({ players }) => players.map(getTeamFromAlerts),
  alerts: ({ players }) => players.map(({ playerId }) => ({ playerId, hasPriceAlerts: true })),
});

brings(createPriceAlert, { alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: true }] });
brings([deletePriceAlert, deleteAllPriceAlertsByPlayerId], {
  alerts: (_, { playerId }) => [{ playerId, hasPriceAlerts: false }],
});
