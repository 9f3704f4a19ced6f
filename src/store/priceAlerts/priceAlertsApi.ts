import type { PriceAlertsResponse } from '@/records/priceAlerts';
import { apiSlice } from '@/store/apiSlice';
import { getPlayerPriceAlertsQuery } from './requests';

/**
 * Requests the price alerts for a single player. Screens read the response from `priceAlertsSlice`, which also contains
 * the alerts of the list.
 */
export const priceAlertsApi = apiSlice.enhanceEndpoints({ addTagTypes: ['priceAlerts'] }).injectEndpoints({
  endpoints: (build) => ({
    getPlayerPriceAlerts: build.query<PriceAlertsResponse, { playerId: string }>({
      query: ({ playerId }) => ({ endpoint: getPlayerPriceAlertsQuery(playerId) }),
      keepUnusedDataFor: 300,
      providesTags: ['priceAlerts'],
    }),
  }),
});

/** Invalidates the cached responses after a change on the server, so that they are refetched. */
export const invalidatePriceAlerts = () => priceAlertsApi.util.invalidateTags(['priceAlerts']);

export const { useGetPlayerPriceAlertsQuery } = priceAlertsApi;
