import { GET_BUNDLE_DETAILS_ENDPOINT } from '@/api/endpoints';
import type { BundleDetailsRecord } from '@/records/market';
import { apiSlice } from '@/store/apiSlice';
import { dropNullEntries } from '@/utils/dropNullEntries';

const bundlesApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBundleDetails: build.query<BundleDetailsRecord, { bundleId: string }>({
      query: ({ bundleId }) => ({
        endpoint: GET_BUNDLE_DETAILS_ENDPOINT + encodeURIComponent(bundleId),
        requiredField: 'auction',
      }),
      transformResponse: dropNullEntries<BundleDetailsRecord>,
      keepUnusedDataFor: 0, // outdated as soon as there is a new bid
    }),
  }),
});

export const { useGetBundleDetailsQuery } = bundlesApi;
