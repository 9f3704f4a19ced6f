import { GET_BUNDLE_DETAILS_ENDPOINT } from '@/api/endpoints';
import type { BundleDetailsRecord } from '@/records/market';
import { apiSlice } from '@/store/apiSlice';

const bundlesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBundleDetails: build.query<BundleDetailsRecord, { bundleId: string }>({
      query: ({ bundleId }) => ({
        endpoint: GET_BUNDLE_DETAILS_ENDPOINT + encodeURIComponent(bundleId),
        needs: 'auction',
      }),
      keepUnusedDataFor: 0, // bids go on
    }),
  }),
});

export const { useGetBundleDetailsQuery } = bundlesApi;
