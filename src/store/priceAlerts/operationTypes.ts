import type { PriceAlertRecord, PriceAlertsResponse, NormalizedPriceAlerts } from '@/records/priceAlerts';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { createOperationType } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';
import { registerUserChanges } from '@/store/userChanges';

/** Fetches the alerts that match the list's filters. */
export const getAllPriceAlerts = createOperationType<NormalizedPriceAlerts, { refresh?: boolean }>(
  'priceAlerts/getAllPriceAlerts',
);
export const getPlayerPriceAlerts = createQueryType<PriceAlertsResponse, { playerId: string }>('getPlayerPriceAlerts');

/** Searches for players by the text in the form. `text` is the text that the results belong to. */
export const searchPlayerToCreatePriceAlert = createOperationType<{
  results: { player?: AutocompleteResultRecord[] | null };
  text: string;
}>('priceAlerts/searchPlayerToCreatePriceAlert');

export const createPriceAlert = createOperationType<void, { playerId: string }>('priceAlerts/createPriceAlert');
/** Changes an alert and returns its new values. */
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
/** Deletes all of the user's price alerts, which can be undone for a while. */
export const deleteAllPriceAlerts = createOperationType<void>('priceAlerts/deleteAllPriceAlerts');
/** Undoes the deletion of all price alerts. `requestId` comes from the response to that deletion. */
export const cancelDeleteAllPriceAlerts = createOperationType<void, { requestId: string }>(
  'priceAlerts/cancelDeleteAllPriceAlerts',
);
