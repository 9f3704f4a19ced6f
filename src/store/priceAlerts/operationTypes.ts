import type { PriceAlertRecord, PriceAlertsAnswer, PriceAlertsRecord } from '@/records/priceAlerts';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';
import { switches } from '@/store/switches';

/** Those that the filters of the manager's list leave. */
export const getAllPriceAlerts = operationType<PriceAlertsRecord, { refresh?: boolean }>(
  'priceAlerts/getAllPriceAlerts',
);
export const getPlayerPriceAlerts = queryType<PriceAlertsAnswer, { playerId: string }>('getPlayerPriceAlerts');

/** Answers with the players that the typed text finds. */
export const searchPlayerToCreatePriceAlert = operationType<{
  results: { player?: AutocompleteResultRecord[] | null };
  text: string;
}>('priceAlerts/searchPlayerToCreatePriceAlert');

export const createPriceAlert = operationType<void, { playerId: string }>('priceAlerts/createPriceAlert');
/** Answers with what the alert is from now on. */
export const editPriceAlert = operationType<Partial<PriceAlertRecord>, { alertConfigId: string; playerId: string }>(
  'priceAlerts/editPriceAlert',
);

export const deletePriceAlert = operationType<void, { alertConfigId: string; playerId: string }>(
  'priceAlerts/deletePriceAlert',
);
export const deleteAllPriceAlertsByPlayerId = operationType<void, { playerId: string }>(
  'priceAlerts/deletePlayerPriceAlerts',
);
switches(editPriceAlert.fulfilled, deletePriceAlert.fulfilled);
/** Can be taken back for a while. */
export const deleteAllPriceAlerts = operationType<void>('priceAlerts/deleteAllPriceAlerts');
/** `requestId` is what the server has answered to the deletion. */
export const cancelDeleteAllPriceAlerts = operationType<void, { requestId: string }>(
  'priceAlerts/cancelDeleteAllPriceAlerts',
);
