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

const ROSTER_KEY = 'gallery.roasterPrice.cardsSortOrders';
export const getRoasterPriceCardSortList = createOptionsGetter([
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST, `${ROSTER_KEY}.highestToLowest`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST, `${ROSTER_KEY}.lowestToHighest`],
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST_YESTERDAY_VARIATION, `${ROSTER_KEY}.highestToLowestYesterdayVariation`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST_YESTERDAY_VARIATION, `${ROSTER_KEY}.lowestToHighestYesterdayVariation`],
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST_WEEK_VARIATION, `${ROSTER_KEY}.highestToLowestWeekVariation`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST_WEEK_VARIATION, `${ROSTER_KEY}.lowestToHighestWeekVariation`],
]);
export const getRoasterPriceGraphTypes = createOptionsGetter([
  ['scarcity', 'gallery.roasterPrice.scarcity'],
  ['sport', 'gallery.roasterPrice.sport'],
]);

const UTILITY_KEY = 'gallery.utility.cardsSortOrders';
export const getGamingUtilityCardSortList = createOptionsGetter([
  [GamingUtilityListSortId.PICK, `${UTILITY_KEY}.pick`],
  [GamingUtilityListSortId.PICK_WHEN_PLAY, `${UTILITY_KEY}.playPick`],
  [GamingUtilityListSortId.PICK_WHEN_START, `${UTILITY_KEY}.startPick`],
  [GamingUtilityListSortId.CARDS_WON, `${UTILITY_KEY}.cardsWon`],
  [GamingUtilityListSortId.ETH_WON, `${UTILITY_KEY}.ETHWon`],
  [GamingUtilityListSortId.TOTAL_WON, `${UTILITY_KEY}.TotalWon`],
]);

const TRANSACTIONS_KEY = 'gallery.transactions.filters';
export const getTransactionTypeList = createOptionsGetter([
  ['all', `${TRANSACTIONS_KEY}.types.all`],
  ['direct_offer', `${TRANSACTIONS_KEY}.types.directOffer`],
  ['public_offer', `${TRANSACTIONS_KEY}.types.publicOffer`],
  ['auction', `${TRANSACTIONS_KEY}.types.auctions`],
  ['reward', `${TRANSACTIONS_KEY}.types.reward`],
]);
export const getTransactionBuyTypeList = createOptionsGetter([
  ['all', `${TRANSACTIONS_KEY}.buyTypes.all`],
  ['buys', `${TRANSACTIONS_KEY}.buyTypes.buys`],
  ['buys_no_rewards', `${TRANSACTIONS_KEY}.buyTypes.buyNoReward`],
  ['sales', `${TRANSACTIONS_KEY}.buyTypes.sales`],
]);

export const getTransactionDateSelector = createOptionsGetter([
  [TransactionDateTypeFilter.AllTime, `${TRANSACTIONS_KEY}.allTime`],
  [TransactionDateTypeFilter.LastDay, `${TRANSACTIONS_KEY}.lastDay`],
  [TransactionDateTypeFilter.Range, `${TRANSACTIONS_KEY}.range`],
]);

/** The names of these sort orders are swapped: `BY_POINTS` sorts by rank, and `BY_POSITION` sorts by points. */
export const getOverviewSortList = createOptionsGetter([
  [OverviewListSortId.BY_POINTS, 'gallery.overview.filters.rank'],
  [OverviewListSortId.BY_POSITION, 'gallery.overview.filters.position'],
]);
