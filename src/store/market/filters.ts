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

// Selectors and actions for the market's filter sheets

const PRICE_SWITCH_FIELDS = {
  averagePriceRange: 'averagePriceFilter',
  currentPriceRange: 'currentPriceFilter',
  floorPriceRange: 'floorPriceFilter',
} as const;
export const auctionFilters = createListFilters(liveAuctions, { prices: PRICE_SWITCH_FIELDS });
export const { select: auctionFilterSelectors, change: auctionFilterActions } = auctionFilters;
export const offerFilters = createListFilters(liveOffers, { prices: PRICE_SWITCH_FIELDS });
export const { select: offerFilterSelectors } = offerFilters;

/** Returns the initial filters, with the user's currency and favorite scarcity. */
const getInitialFilters = (state: RootState): Partial<MarketFiltersRecord> => {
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
export const initializeLiveAuctionsFilters = () => liveAuctions.initialize(getInitialFilters);
export const initializeLiveOffersFilters = () => liveOffers.initialize(getInitialFilters);

const countActiveMarketFilters = (filters: MarketFiltersRecord, playingStatus = 'all') =>
  countActiveFilters(filters, filters.sport, playingStatus !== 'all');
export const selectLiveAuctionsActiveFilters = createSelector([liveAuctions.selectEffectiveFilters], (filters) =>
  countActiveMarketFilters(filters, filters[getSportFilterFields(filters.sport).playingStatus][0]),
);
export const selectLiveOffersActiveFilters = createSelector([liveOffers.selectEffectiveFilters], (filters) =>
  countActiveMarketFilters(filters, getOffersPlayingStatus(filters)),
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
