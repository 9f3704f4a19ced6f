import { GET_BUNDLE_DETAILS_ENDPOINT } from '@/api/endpoints';
import type { BundleDetailsRecord } from '@/records/market';
import { apiSlice } from '@/store/apiSlice';
import { withoutGaps } from '@/utils/withoutGaps';

const bundlesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBundleDetails: build.query<BundleDetailsRecord, { bundleId: string }>({
      query: ({ bundleId }) => ({
        endpoint: GET_BUNDLE_DETAILS_ENDPOINT + encodeURIComponent(bundleId),
        needs: 'auction',
      }),
      transformResponse: withoutGaps<BundleDetailsRecord>,
      keepUnusedDataFor: 0, // bids go on
    }),
  }),
});

export const { useGetBundleDetailsQuery } = bundlesApi;
