import {
  GET_COLLECTION_DETAIL,
  GET_COLLECTIONS,
  GET_GALLERY_GAMING_UTILITY_ENDPOINT,
  GET_MANAGER_STATS_ENDPOINT,
  POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT,
} from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
import type { Currencies } from '@/constants/currencies';
import type {
  CollectionDetailRecord,
  CollectionRecord,
  GamingUtilityRecord,
  RosterHistoryRecord,
  RosterPriceFiltersRecord,
  RosterValuationRecord,
} from '@/records/gallery';
import { apiSlice } from '@/store/apiSlice';

interface OfManager {
  managerSlug: string;
}
type Collection = OfManager & { teamSlug: string; scarcity: string; season: number };

/** What a gallery shows that comes whole. It is forgotten with the screen that asked. */
export const galleryApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getGalleryGamingUtility: build.query<GamingUtilityRecord[], OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: `${GET_GALLERY_GAMING_UTILITY_ENDPOINT}?manager=${encodeURIComponent(managerSlug)}`,
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceValuation: build.query<RosterValuationRecord, OfManager & { filters: RosterPriceFiltersRecord }>({
      query: ({ managerSlug, filters }) => ({
        endpoint: POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT,
        method: RestMethods.Post,
        body: {
          league: filters.leagues,
          manager: managerSlug,
          position: [...filters.footballPositions, ...filters.baseballPositions],
          scarcity: filters.scarcities,
          sport: filters.sport,
        },
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceFinancialHistory: build.query<RosterHistoryRecord, OfManager & { currency: Currencies }>({
      query: ({ managerSlug, currency }) => ({
        endpoint: `${GET_MANAGER_STATS_ENDPOINT}/${encodeURIComponent(managerSlug)}/rosterHistory?primary_currency=${currency}&secondary_currency=${currency}`,
      }),
      keepUnusedDataFor: 0,
    }),
    getCollections: build.query<CollectionRecord[], OfManager>({
      query: ({ managerSlug }) => ({ endpoint: GET_COLLECTIONS + encodeURIComponent(managerSlug) }),
    }),
    getCollectionDetail: build.query<CollectionDetailRecord, Collection>({
      query: (collection) => ({ endpoint: withValues(GET_COLLECTION_DETAIL, { ...collection }) }),
    }),
  }),
});

export const {
  useGetCollectionDetailQuery,
  useGetCollectionsQuery,
  useGetGalleryGamingUtilityQuery,
  useGetRoasterPriceFinancialHistoryQuery,
  useGetRoasterPriceValuationQuery,
} = galleryApi;
