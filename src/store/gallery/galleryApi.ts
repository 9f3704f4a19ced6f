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
import { RestMethods } from '@/api/QBApi';
import { withValues } from '@/api/withValues';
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
import { continued } from '@/utils/continued';
import { entriesWith } from '@/utils/entriesWith';
import { FINANCIAL_FIGURES } from '@/utils/managerStats';
import { ROSTER_FIGURES } from '@/utils/rosterGraph';
import type { getAskedFilters } from './rosterPrice';

interface OfManager {
  managerSlug: string;
}
type Collection = OfManager & { teamSlug: string; scarcity: string; season: number };

interface HallOfFameQuestion extends OfManager {
  scarcity: string;
  order: OverviewListSortId;
}
const askBestLineups =
  (sport: Sports) =>
  ({ managerSlug, scarcity, order }: HallOfFameQuestion) => {
    const word = order === OverviewListSortId.BY_POINTS ? 'rank' : 'score';
    return {
      endpoint: `${GET_MANAGER_INFO_BEST_LINEUPS}${encodeURIComponent(managerSlug)}?sport=${sport}&scarcity=${encodeURIComponent(scarcity)}&order=${word}`,
    };
  };

export interface ManagerStatsQuestion extends OfManager {
  sports: Sports;
  currency: Currencies;
  /** Without one the server wants the word "null". */
  secondaryCurrency: Currencies | null;
}

/** What a gallery shows that comes whole. It is forgotten with the screen that asked. */
export const galleryApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getGalleryManagerInfo: build.query<ManagerInfoRecord, OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: `${GET_MANAGER_INFO_ENDPOINT}${encodeURIComponent(managerSlug)}?withBestCard=true&withMostUsedCard=true&withRisingValuation=true&withWinningPct=true`,
      }),
      keepUnusedDataFor: 0,
    }),
    getManagerRewardsSplit: build.query<RewardsSplitRecord[], OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_INFO_REWARDS_SPLITS + encodeURIComponent(managerSlug),
        isList: true,
      }),
      keepUnusedDataFor: 0,
    }),
    getRewardDetails: build.query<RewardCardDetailsRecord, { cardId: string }>({
      query: ({ cardId }) => ({ endpoint: GET_REWARD_DETAILS_ENDPOINT + encodeURIComponent(cardId), needs: 'card' }),
      keepUnusedDataFor: 0,
    }),
    getBestFootballLineups: build.query<BestFootballLineupsRecord, HallOfFameQuestion>({
      query: askBestLineups(Sports.VexaloFootball),
      keepUnusedDataFor: 0,
    }),
    getBestBasketballLineups: build.query<BestBasketballLineupsRecord, HallOfFameQuestion>({
      query: askBestLineups(Sports.VexaloBasketball),
      keepUnusedDataFor: 0,
    }),
    getManagerCardsSplit: build.query<CardsSplitRecord[], OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_CARDS_SPLIT + encodeURIComponent(managerSlug),
        isList: true,
      }),
      keepUnusedDataFor: 0,
    }),
    getGalleryGamingStats: build.query<GamingStatsRecord, OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: GET_MANAGER_GAMING_STATS_ENDPOINT + encodeURIComponent(managerSlug),
      }),
      transformResponse: (stats: GamingStatsRecord) => ({ ...stats, cards: entriesWith(stats.cards, 'card') }),
      keepUnusedDataFor: 0,
    }),
    getGalleryGamingUtility: build.query<GamingUtilityRecord[], OfManager>({
      query: ({ managerSlug }) => ({
        endpoint: `${GET_GALLERY_GAMING_UTILITY_ENDPOINT}?manager=${encodeURIComponent(managerSlug)}`,
        isList: true,
      }),
      transformResponse: (cards: GamingUtilityRecord[]) => entriesWith(cards, 'card', 'player'),
      keepUnusedDataFor: 0,
    }),
    getManagerStats: build.query<ManagerStatsRecord, ManagerStatsQuestion>({
      query: ({ managerSlug, sports, currency, secondaryCurrency }) => ({
        endpoint: `${GET_MANAGER_STATS_ENDPOINT}/${encodeURIComponent(managerSlug)}?primary_currency=${currency}&sport=${sports}&secondary_currency=${secondaryCurrency}`,
        needs: 'key_stats',
      }),
      transformResponse: ({ roster_history, financial_history, ...stats }: ManagerStatsRecord) => ({
        ...stats,
        roster_history: { items: continued(roster_history?.items, ['cards_owned', 'estimated_gallery_value']) },
        financial_history: { items: continued(financial_history?.items, FINANCIAL_FIGURES) },
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceValuation: build.query<
      RosterValuationRecord,
      OfManager & { filters: ReturnType<typeof getAskedFilters> }
    >({
      query: ({ managerSlug, filters }) => ({
        endpoint: POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT,
        method: RestMethods.Post,
        body: { manager: managerSlug, ...filters },
        needs: 'total_price',
      }),
      keepUnusedDataFor: 0,
    }),
    getRoasterPriceFinancialHistory: build.query<RosterHistoryRecord, OfManager & { currency: Currencies }>({
      query: ({ managerSlug, currency }) => ({
        endpoint: `${GET_MANAGER_STATS_ENDPOINT}/${encodeURIComponent(managerSlug)}/rosterHistory?primary_currency=${currency}&secondary_currency=${currency}`,
      }),
      transformResponse: (history: RosterHistoryRecord) => ({
        ...history,
        items: history.items && continued(history.items, ROSTER_FIGURES),
      }),
      keepUnusedDataFor: 0,
    }),
    getCollections: build.query<CollectionRecord[], OfManager>({
      query: ({ managerSlug }) => ({ endpoint: GET_COLLECTIONS + encodeURIComponent(managerSlug), isList: true }),
      transformResponse: (collections: CollectionRecord[]) => entriesWith(collections, 'teamId', 'scarcity', 'season'),
    }),
    getCollectionDetail: build.query<CollectionDetailRecord, Collection>({
      query: (collection) => ({ endpoint: withValues(GET_COLLECTION_DETAIL, { ...collection }), needs: 'totalCards' }),
    }),
    getCollectionOffers: build.query<CollectionOffersRecord, { teamId: string; scarcity: string; season: number }>({
      query: (collection) => ({ endpoint: withValues(GET_COLLECTION_OFFERS_ENDPOINT, collection) }),
    }),
    getPlayerCollectionCards: build.query<PlayerCollectionCardsRecord, Collection & { playerId: string }>({
      query: (asked) => ({ endpoint: withValues(GET_COLLECTION_CARDS, { ...asked }) }),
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
