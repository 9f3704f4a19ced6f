import type { PriceAlertsAnswer } from '@/records/priceAlerts';
import { apiSlice } from '@/store/apiSlice';
import { getPlayerPriceAlertsQuery } from './requests';

/** The alerts on one player. They are read in the store, where those of the list stand too. */
export const priceAlertsApi = apiSlice.enhanceEndpoints({ addTagTypes: ['priceAlerts'] }).injectEndpoints({
  endpoints: (build) => ({
    getPlayerPriceAlerts: build.query<PriceAlertsAnswer, { playerId: string }>({
      query: ({ playerId }) => ({ endpoint: getPlayerPriceAlertsQuery(playerId) }),
      keepUnusedDataFor: 300,
      providesTags: ['priceAlerts'],
    }),
  }),
});

/** After a change on the server: what was answered before it is asked anew. */
export const forgetPriceAlertsAnswers = () => priceAlertsApi.util.invalidateTags(['priceAlerts']);

export const { useGetPlayerPriceAlertsQuery } = priceAlertsApi;
