import { createSelector } from '@reduxjs/toolkit';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import type { MarketFiltersRecord } from '@/records/market';
import { getDefaultPrices } from '@/store/filters/defaults';
import { countActiveFilters, createListFilters } from '@/store/filters/listFilters';
import { getResultCount } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectFavoriteScarcity, selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';
import { getOffersPlayingStatus } from './requestBodies';

// Filter sheets of the market

const PRICE_FILTER_SWITCHES = {
  averagePriceRange: 'averagePriceFilter',
  currentPriceRange: 'currentPriceFilter',
  floorPriceRange: 'floorPriceFilter',
} as const;
export const auctionFilters = createListFilters(liveAuctions, { prices: PRICE_FILTER_SWITCHES });
export const { select: auctionFilterSelectors, change: auctionFilterActions } = auctionFilters;
export const offerFilters = createListFilters(liveOffers, { prices: PRICE_FILTER_SWITCHES });
export const { select: offerFilterSelectors } = offerFilters;

/** Returns the initial filters, with the manager's currency and favorite scarcity. */
const getPreferredFilters = (state: RootState): Partial<MarketFiltersRecord> => {
  const localCurrency = selectMainCurrency(state);
  const defaultPrices = getDefaultPrices(localCurrency);
  return {
    averagePriceRange: defaultPrices,
    currentPriceRange: defaultPrices,
    floorPriceRange: defaultPrices,
    localCurrency,
    scarcities: [selectFavoriteScarcity(state)],
  };
};
export const initializeLiveAuctionsFilters = () => liveAuctions.initialize(getPreferredFilters);
export const initializeLiveOffersFilters = () => liveOffers.initialize(getPreferredFilters);

const countFilters = (filters: MarketFiltersRecord, playingStatus = 'all') =>
  countActiveFilters(filters, filters.sport, playingStatus !== 'all');
export const selectLiveAuctionsActiveFilters = createSelector([liveAuctions.selectEffectiveFilters], (filters) =>
  countFilters(filters, filters[getSportFilterFields(filters.sport).playingStatus][0]),
);
export const selectLiveOffersActiveFilters = createSelector([liveOffers.selectEffectiveFilters], (filters) =>
  countFilters(filters, getOffersPlayingStatus(filters)),
);

export const selectLiveOffersOrderLabel = createSelector(
  [offerFilterSelectors.order, selectLocale],
  (order) => getLiveTransactionsSortOrders().find(({ value }) => value === order)?.name,
);
export const selectLiveAuctionsResultsNumber = (state: RootState) => getResultCount(liveAuctions.select(state));
export const selectLiveOffersResultsNumber = (state: RootState) => getResultCount(liveOffers.select(state));
export const selectLiveAuctionsLoading = (state: RootState) => liveAuctions.select(state).loading;
export const selectLiveOffersLoading = (state: RootState) => {
  const { loading, isRefreshing } = liveOffers.select(state);
  return loading || isRefreshing;
};
