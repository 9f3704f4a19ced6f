import { TransactionDateTypeFilter } from '@/constants/gallery';
import {
  GamingUtilityListSortId,
  ManagerCardsSortOrders,
  OverviewListSortId,
  RoasterPriceListSortId,
} from '@/constants/sortOrders';
import { optionOf } from './optionOf';
import { type TextKey } from './translate';

// What a gallery's lists can be sorted and filtered by, in the language of the moment.

const optionsOf =
  <Value extends string>(texts: readonly (readonly [value: Value, key: TextKey])[]) =>
  () =>
    texts.map(([value, key]) => optionOf(value, key));

export const getGalleryCardsSortOrders = optionsOf(
  Object.values(ManagerCardsSortOrders).map((order) => [order, `gallery.filters.cardsSortOrders.${order}`] as const),
);

const ROSTER = 'gallery.roasterPrice.cardsSortOrders';
export const getRoasterPriceCardSortList = optionsOf([
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST, `${ROSTER}.highestToLowest`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST, `${ROSTER}.lowestToHighest`],
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST_YESTERDAY_VARIATION, `${ROSTER}.highestToLowestYesterdayVariation`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST_YESTERDAY_VARIATION, `${ROSTER}.lowestToHighestYesterdayVariation`],
  [RoasterPriceListSortId.HIGHEST_TO_LOWEST_WEEK_VARIATION, `${ROSTER}.highestToLowestWeekVariation`],
  [RoasterPriceListSortId.LOWEST_TO_HIGHEST_WEEK_VARIATION, `${ROSTER}.lowestToHighestWeekVariation`],
]);
export const getRoasterPriceGraphTypes = optionsOf([
  ['scarcity', 'gallery.roasterPrice.scarcity'],
  ['sport', 'gallery.roasterPrice.sport'],
]);

const UTILITY = 'gallery.utility.cardsSortOrders';
export const getGamingUtilityCardSortList = optionsOf([
  [GamingUtilityListSortId.PICK, `${UTILITY}.pick`],
  [GamingUtilityListSortId.PICK_WHEN_PLAY, `${UTILITY}.playPick`],
  [GamingUtilityListSortId.PICK_WHEN_START, `${UTILITY}.startPick`],
  [GamingUtilityListSortId.CARDS_WON, `${UTILITY}.cardsWon`],
  [GamingUtilityListSortId.ETH_WON, `${UTILITY}.ETHWon`],
  [GamingUtilityListSortId.TOTAL_WON, `${UTILITY}.TotalWon`],
]);

const TRANSACTIONS = 'gallery.transactions.filters';
export const getTransactionTypeList = optionsOf([
  ['all', `${TRANSACTIONS}.types.all`],
  ['direct_offer', `${TRANSACTIONS}.types.directOffer`],
  ['public_offer', `${TRANSACTIONS}.types.publicOffer`],
  ['auction', `${TRANSACTIONS}.types.auctions`],
  ['reward', `${TRANSACTIONS}.types.reward`],
]);
export const getTransactionBuyTypeList = optionsOf([
  ['all', `${TRANSACTIONS}.buyTypes.all`],
  ['buys', `${TRANSACTIONS}.buyTypes.buys`],
  ['buys_no_rewards', `${TRANSACTIONS}.buyTypes.buyNoReward`],
  ['sales', `${TRANSACTIONS}.buyTypes.sales`],
]);

export const getTransactionDateSelector = optionsOf([
  [TransactionDateTypeFilter.AllTime, `${TRANSACTIONS}.allTime`],
  [TransactionDateTypeFilter.LastDay, `${TRANSACTIONS}.lastDay`],
  [TransactionDateTypeFilter.Range, `${TRANSACTIONS}.range`],
]);

/** Their values are named the wrong way round: by points are the best ranks. */
export const getOverviewSortList = optionsOf([
  [OverviewListSortId.BY_POINTS, 'gallery.overview.filters.rank'],
  [OverviewListSortId.BY_POSITION, 'gallery.overview.filters.position'],
]);
