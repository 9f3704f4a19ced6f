import {
  GET_COLLECTION_CARDS,
  GET_COLLECTION_DETAIL,
  GET_COLLECTION_OFFERS_ENDPOINT,
  GET_COLLECTIONS,
  GET_GALLERY_GAMING_UTILITY_ENDPOINT,
  GET_MANAGER_CARDS_SPLIT,
  GET_MANAGER_GAMING_STATS_ENDPOINT,
  GET_MANAGER_INFO_BEST_LINEUPS,
  GET_MANAGER_INFO_ENDPOINT,
  GET_MANAGER_INFO_REWARDS_SPLITS,
  GET_MANAGER_STATS_ENDPOINT,
  GET_REWARD_DETAILS_ENDPOINT,
  POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT,
} from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import { RestMethods } from '@/api/QBApi';
import type { Currencies } from '@/constants/currencies';
import { OverviewListSortId } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type {
  BestBasketballLineupsRecord,
  BestFootballLineupsRecord,
  CardsSplitRecord,
  CollectionDetailRecord,
  CollectionOffersRecord,
  CollectionRecord,
  GamingUtilityRecord,
  ManagerInfoRecord,
  PlayerCollectionCardsRecord,
  RewardCardDetailsRecord,
  RewardsSplitRecord,
  RosterHistoryRecord,
  RosterValuationRecord,
} from '@/records/gallery';
import type { GamingStatsRecord } from '@/records/gamingStats';
import type { ManagerStatsRecord } from '@/records/managerStats';
import { apiSlice } from '@/store/apiSlice';
import { fillMissingValues } from '@/utils/fillMissingValues';
import { FINANCIAL_FIELDS } from '@/utils/managerStats';
import { ROSTER_VALUE_FIELDS } from '@/utils/rosterGraph';
import { withFields } from '@/utils/withFields';
import type { toRequestFilters } from './rosterPrice';

interface ManagerQuery {
  managerSlug: string;
}
type Collection = ManagerQuery & { teamSlug: string; scarcity: string; season: number };

interface HallOfFameQuery extends ManagerQuery {
  scarcity: string;
  order: OverviewListSortId;
}
const createBestLineupsQuery =
  (sport: Sports) =>
  ({ managerSlug, scarcity, order }: HallOfFameQuery) => {
    const orderParameter = order === OverviewListSortId.BY_POINTS ? 'rank' : 'score';
    return {
      endpoint: `${GET_MANAGER_INFO_BEST_LINEUPS}${encodeURIComponent(managerSlug)}?sport=${sport}&scarcity=${encodeURIComponent(scarcity)}&order=${orderParameter}`,
    };
  };

export interface ManagerStatsQuery extends ManagerQuery {
  sports: Sports;
  currency: Currencies;
  /** `null` is sent as the text "null", as the server expects. */
  secondaryCurrency: Currencies | null;
}

/**
 * Requests for gallery data that isn't paginated. Most responses are dropped from the cache when their screen is
 * closed.
 */
export const galleryApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getGalleryManagerInfo: build.query<ManagerInfoRecord, ManagerQuery>({
      query: ({ managerSlug }) => ({
        endpoint: `${GET_MANAGER_INFO_ENDPOINT}${encodeURIComponent(managerSlug)}?withBestCard=true&withMostUsedCard=true&withRisingValuation=true&withWinningPct=true`,
      }),
      keepUnusedDataFor: 0,
    }),
    getManagerRewardsSplit: build.query<RewardsSplitRecord[], ManagerQuery>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_INFO_REWARDS_SPLITS + encodeURIComponent(managerSlug),
        isList: true,
      }),
      keepUnusedDataFor: 0,
    }),
    getRewardDetails: build.query<RewardCardDetailsRecord, { cardId: string }>({
      query: ({ cardId }) => ({
        endpoint: GET_REWARD_DETAILS_ENDPOINT + encodeURIComponent(cardId),
        requiredField: 'card',
      }),
      keepUnusedDataFor: 0,
    }),
    getBestFootballLineups: build.query<BestFootballLineupsRecord, HallOfFameQuery>({
      query: createBestLineupsQuery(Sports.VexaloFootball),
    }),
    getBestBasketballLineups: build.query<BestBasketballLineupsRecord, HallOfFameQuery>({
      query: createBestLineupsQuery(Sports.VexaloBasketball),
    }),
    getManagerCardsSplit: build.query<CardsSplitRecord[], ManagerQuery>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_CARDS_SPLIT + encodeURIComponent(managerSlug),
        isList: true,
      }),
      keepUnusedDataFor: 0,
    }),
    getGalleryGamingStats: build.query<GamingStatsRecord, ManagerQuery>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_GAMING_STATS_ENDPOINT + encodeURIComponent(managerSlug),
      }),
      transformResponse: (stats: GamingStatsRecord) => ({ ...stats, cards: withFields(stats.cards, 'card') }),
      keepUnusedDataFor: 0,
    }),
    getGalleryGamingUtility: build.query<GamingUtilityRecord[], ManagerQuery>({
      query: ({ managerSlug }) => ({
        endpoint: `${GET_GALLERY_GAMING_UTILITY_ENDPOINT}?manager=${encodeURIComponent(managerSlug)}`,
        isList: true,
      }),
      transformResponse: (cards: GamingUtilityRecord[]) => withFields(cards, 'card', 'player'),
      keepUnusedDataFor: 0,
    }),
    getManagerStats: build.query<ManagerStatsRecord, ManagerStatsQuery>({
      query: ({ managerSlug, sports, currency, secondaryCurrency }) => ({
        endpoint: `${GET_MANAGER_STATS_ENDPOINT}/${encodeURIComponent(managerSlug)}?primary_currency=${currency}&sport=${sports}&secondary_currency=${secondaryCurrency}`,
        requiredField: 'key_stats',
      }),
      transformResponse: ({ roster_history, financial_history, ...stats }: ManagerStatsRecord) => ({
        ...stats,
        roster_history: { items: fillMissingValues(roster_history?.items, ['cards_owned', 'estimated_gallery_value']) },
        financial_history: { items: fillMissingValues(financial_history?.items, FINANCIAL_FIELDS) },
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceValuation: build.query<
      RosterValuationRecord,
      ManagerQuery & { filters: ReturnType<typeof toRequestFilters> }
    >({
      query: ({ managerSlug, filters }) => ({
        endpoint: POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT,
        method: RestMethods.Post,
        body: { manager: managerSlug, ...filters },
        requiredField: 'total_price',
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceFinancialHistory: build.query<RosterHistoryRecord, ManagerQuery & { currency: Currencies }>({
      query: ({ managerSlug, currency }) => ({
        endpoint: `${GET_MANAGER_STATS_ENDPOINT}/${encodeURIComponent(managerSlug)}/rosterHistory?primary_currency=${currency}&secondary_currency=${currency}`,
      }),
      transformResponse: (history: RosterHistoryRecord) => ({
        ...history,
        items: history.items && fillMissingValues(history.items, ROSTER_VALUE_FIELDS),
      }),
      keepUnusedDataFor: 0,
    }),
    getCollections: build.query<CollectionRecord[], ManagerQuery>({
      query: ({ managerSlug }) => ({ endpoint: GET_COLLECTIONS + encodeURIComponent(managerSlug), isList: true }),
      transformResponse: (collections: CollectionRecord[]) => withFields(collections, 'teamId', 'scarcity', 'season'),
      keepUnusedDataFor: Infinity, // shown on the next visit until the new response arrives
    }),
    getCollectionDetail: build.query<CollectionDetailRecord, Collection>({
      query: (collection) => ({
        endpoint: fillPathPlaceholders(GET_COLLECTION_DETAIL, { ...collection }),
        requiredField: 'totalCards',
      }),
    }),
    getCollectionOffers: build.query<CollectionOffersRecord, { teamId: string; scarcity: string; season: number }>({
      query: (collection) => ({ endpoint: fillPathPlaceholders(GET_COLLECTION_OFFERS_ENDPOINT, collection) }),
    }),
    getPlayerCollectionCards: build.query<PlayerCollectionCardsRecord, Collection & { playerId: string }>({
      query: (arg) => ({ endpoint: fillPathPlaceholders(GET_COLLECTION_CARDS, { ...arg }) }),
      keepUnusedDataFor: 600,
    }),
  }),
});

export const {
  useGetBestBasketballLineupsQuery,
  useGetBestFootballLineupsQuery,
  useGetCollectionDetailQuery,
  useGetCollectionOffersQuery,
  useGetCollectionsQuery,
  useGetGalleryGamingStatsQuery,
  useGetGalleryGamingUtilityQuery,
  useGetGalleryManagerInfoQuery,
  useGetManagerCardsSplitQuery,
  useGetManagerRewardsSplitQuery,
  useGetManagerStatsQuery,
  useGetPlayerCollectionCardsQuery,
  useGetRewardDetailsQuery,
  useGetRoasterPriceFinancialHistoryQuery,
  useGetRoasterPriceValuationQuery,
} = galleryApi;

export const useRewardDetails = (cardId: string) => useGetRewardDetailsQuery({ cardId }, { skip: !cardId });
