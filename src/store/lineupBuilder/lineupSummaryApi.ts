import { apiConfig } from '@/api/apiConfig';
import { GET_CAP_240_ODDS } from '@/api/endpoints';
import type { Cap240OddsRecord } from '@/records/lineupBuilder';
import { apiSlice } from '@/store/apiSlice';

const api = apiConfig.decisionApi;

/** What only the server can work out of a lineup. */
export const lineupSummaryApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCap240Odds: build.query<Cap240OddsRecord, { divisionId: string; rawStrength: number }>({
      query: ({ divisionId, rawStrength }) => ({
        api,
        endpoint: `${GET_CAP_240_ODDS}${encodeURIComponent(divisionId)}&rawStrength=${rawStrength}`,
      }),
    }),
  }),
});

export const { useGetCap240OddsQuery } = lineupSummaryApi;
