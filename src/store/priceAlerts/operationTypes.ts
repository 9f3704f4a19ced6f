import { operationType } from '@/store/operation';

/** `requestId` is what the server has answered to the deletion. */
export const cancelDeleteAllPriceAlerts = operationType<void, { requestId: string }>(
  'priceAlerts/cancelDeleteAllPriceAlerts',
);
