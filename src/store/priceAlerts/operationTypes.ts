import type { PriceAlertRecord, PriceAlertsResponse, PriceAlertsRecord } from '@/records/priceAlerts';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { createOperationType } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';
import { registerUserChanges } from '@/store/userChanges';

/** Fetches the alerts that match the list's filters. */
export const getAllPriceAlerts = createOperationType<PriceAlertsRecord, { refresh?: boolean }>(
  'priceAlerts/getAllPriceAlerts',
);
export const getPlayerPriceAlerts = createQueryType<PriceAlertsResponse, { playerId: string }>('getPlayerPriceAlerts');

/** Returns the players that match `text`. */
export const searchPlayerToCreatePriceAlert = createOperationType<{
  results: { player?: AutocompleteResultRecord[] | null };
  text: string;
}>('priceAlerts/searchPlayerToCreatePriceAlert');

export const createPriceAlert = createOperationType<void, { playerId: string }>('priceAlerts/createPriceAlert');
/** Returns the alert's new values. */
export const editPriceAlert = createOperationType<
  Partial<PriceAlertRecord>,
  { alertConfigId: string; playerId: string }
>('priceAlerts/editPriceAlert');

export const deletePriceAlert = createOperationType<void, { alertConfigId: string; playerId: string }>(
  'priceAlerts/deletePriceAlert',
);
export const deleteAllPriceAlertsByPlayerId = createOperationType<void, { playerId: string }>(
  'priceAlerts/deletePlayerPriceAlerts',
);
registerUserChanges(editPriceAlert.fulfilled, deletePriceAlert.fulfilled);
/** The deletion can be undone for a while. */
export const deleteAllPriceAlerts = createOperationType<void>('priceAlerts/deleteAllPriceAlerts');
/** `requestId` comes from the response to the deletion. */
export const cancelDeleteAllPriceAlerts = createOperationType<void, { requestId: string }>(
  'priceAlerts/cancelDeleteAllPriceAlerts',
);
