import { PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
import { operation } from '@/store/operation';
import * as types from './operationTypes';

/** Brings back the price alerts that were deleted all at once. */
export const cancelDeleteAllPriceAlerts = operation(
  types.cancelDeleteAllPriceAlerts,
  async ({ requestId }, { rejectWithValue }) => {
    const endpoint = withValues(PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT, { requestId });
    const result = await QBApi({ endpoint, method: RestMethods.Put });
    if (hasError(result)) return rejectWithValue(String(result.error));
  },
);
