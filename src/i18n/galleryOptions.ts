import { TransactionDateTypeFilter } from '@/constants/gallery';
import {
  GamingUtilityListSortId,
  ManagerCardsSortOrders,
  OverviewListSortId,
  RoasterPriceListSortId,
} from '@/constants/sortOrders';
import { toOption } from './toOption';
import { type TextKey } from './translate';

// Sort and filter options of the gallery's lists, in the current language.

const createOptionsGetter =
  <Value extends string>(valuesWithKeys: readonly (readonly [value: Value, key: TextKey])[]) =>
  () =>
    valuesWithKeys.map(([value, key]) => toOption(value, key));

export const getGalleryCardsSortOrders = createOptionsGetter(
  Object.values(ManagerCardsSortOrders).map((order) => [order, `gallery.filters.cardsSortOrders.${order}`] as const),
);

const ROSTER_KEY_PREFIX = 'gallery.roasterPrice.cardsSortOrders';
export const getRoasterPriceCardSortList = createOptionsGetter([
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST, `${ROSTER_KEY_PREFIX}.highestToLowest`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST, `${ROSTER_KEY_PREFIX}.lowestToHighest`],
  [
    RoasterPriceListSortId.HIGHEST_TO_LOWEST_YESTERDAY_VARIATION,
    `${ROSTER_KEY_PREFIX}.highestToLowestYesterdayVariation`,
  ],
  [
    RoasterPriceListSortId.LOWEST_TO_HIGHEST_YESTERDAY_VARIATION,
    `${ROSTER_KEY_PREFIX}.lowestToHighestYesterdayVariation`,
  ],
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST_WEEK_VARIATION, `${ROSTER_KEY_PREFIX}.highestToLowestWeekVariation`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST_WEEK_VARIATION, `${ROSTER_KEY_PREFIX}.lowestToHighestWeekVariation`],
]);
export const getRoasterPriceGraphTypes = createOptionsGetter([
  ['scarcity', 'gallery.roasterPrice.scarcity'],
  ['sport', 'gallery.roasterPrice.sport'],
]);

const UTILITY_KEY_PREFIX = 'gallery.utility.cardsSortOrders';
export const getGamingUtilityCardSortList = createOptionsGetter([
  [GamingUtilityListSortId.PICK, `${UTILITY_KEY_PREFIX}.pick`],
  [GamingUtilityListSortId.PICK_WHEN_PLAY, `${UTILITY_KEY_PREFIX}.playPick`],
  [GamingUtilityListSortId.PICK_WHEN_START, `${UTILITY_KEY_PREFIX}.startPick`],
  [GamingUtilityListSortId.CARDS_WON, `${UTILITY_KEY_PREFIX}.cardsWon`],
  [GamingUtilityListSortId.ETH_WON, `${UTILITY_KEY_PREFIX}.ETHWon`],
  [GamingUtilityListSortId.TOTAL_WON, `${UTILITY_KEY_PREFIX}.TotalWon`],
]);

const TRANSACTIONS_KEY_PREFIX = 'gallery.transactions.filters';
export const getTransactionTypeList = createOptionsGetter([
  ['all', `${TRANSACTIONS_KEY_PREFIX}.types.all`],
  ['direct_offer', `${TRANSACTIONS_KEY_PREFIX}.types.directOffer`],
  ['public_offer', `${TRANSACTIONS_KEY_PREFIX}.types.publicOffer`],
  ['auction', `${TRANSACTIONS_KEY_PREFIX}.types.auctions`],
  ['reward', `${TRANSACTIONS_KEY_PREFIX}.types.reward`],
]);
export const getTransactionBuyTypeList = createOptionsGetter([
  ['all', `${TRANSACTIONS_KEY_PREFIX}.buyTypes.all`],
  ['buys', `${TRANSACTIONS_KEY_PREFIX}.buyTypes.buys`],
  ['buys_no_rewards', `${TRANSACTIONS_KEY_PREFIX}.buyTypes.buyNoReward`],
  ['sales', `${TRANSACTIONS_KEY_PREFIX}.buyTypes.sales`],
]);

export const getTransactionDateSelector = createOptionsGetter([
  [TransactionDateTypeFilter.AllTime, `${TRANSACTIONS_KEY_PREFIX}.allTime`],
  [TransactionDateTypeFilter.LastDay, `${TRANSACTIONS_KEY_PREFIX}.lastDay`],
  [TransactionDateTypeFilter.Range, `${TRANSACTIONS_KEY_PREFIX}.range`],
]);

/**
 * Returns the sort orders of the gallery overview. Their ids are swapped: `BY_POINTS` sorts by rank, and `BY_POSITION`
 * sorts by points.
 */
export const getOverviewSortList = createOptionsGetter([
  [OverviewListSortId.BY_POINTS, 'gallery.overview.filters.rank'],
  [OverviewListSortId.BY_POSITION, 'gallery.overview.filters.position'],
]);
