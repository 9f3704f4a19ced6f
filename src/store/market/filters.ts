import { createSelector } from '@reduxjs/toolkit';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import type { MarketFiltersRecord } from '@/records/market';
import { getDefaultPrices } from '@/store/filters/defaults';
import { countActiveFilters, gameFilters } from '@/store/filters/gameFilters';
import { countOf } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectFavoriteScarcity, selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { getSportFields } from '@/utils/sportFields';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';
import { getOffersPlayingStatus } from './requestBodies';

// What the filter sheets of the market show and change.

const PRICES = {
  averagePriceRange: 'averagePriceFilter',
  currentPriceRange: 'currentPriceFilter',
  floorPriceRange: 'floorPriceFilter',
} as const;
export const auctionsSheet = gameFilters(liveAuctions, { prices: PRICES });
export const { select: liveAuctionsFilters, change: liveAuctionsOperations } = auctionsSheet;
export const offersSheet = gameFilters(liveOffers, { prices: PRICES });
export const { select: liveOffersFilters } = offersSheet;

/** The manager's currency and favourite scarcity. */
const getUsualFilters = (state: RootState): Partial<MarketFiltersRecord> => {
  const localCurrency = selectMainCurrency(state);
  const prices = getDefaultPrices(localCurrency);
  return {
    averagePriceRange: prices,
    currentPriceRange: prices,
    floorPriceRange: prices,
    localCurrency,
    scarcities: [selectFavoriteScarcity(state)],
  };
};
export const initializeLiveAuctionsFilters = () => liveAuctions.initialize(getUsualFilters);
export const initializeLiveOffersFilters = () => liveOffers.initialize(getUsualFilters);

const countFilters = (filters: MarketFiltersRecord, status = 'all') =>
  countActiveFilters(filters, filters.sport, status !== 'all');
export const selectLiveAuctionsActiveFilters = createSelector([liveAuctions.selectInForce], (filters) =>
  countFilters(filters, filters[getSportFields(filters.sport).playingStatus][0]),
);
export const selectLiveOffersActiveFilters = createSelector([liveOffers.selectInForce], (filters) =>
  countFilters(filters, getOffersPlayingStatus(filters)),
);

export const selectLiveOffersOrderLabel = createSelector(
  [liveOffersFilters.order, selectLocale],
  (order) => getLiveTransactionsSortOrders().find(({ value }) => value === order)?.name,
);
export const selectLiveAuctionsResultsNumber = (state: RootState) => countOf(liveAuctions.select(state));
export const selectLiveOffersResultsNumber = (state: RootState) => countOf(liveOffers.select(state));
export const selectLiveAuctionsLoading = (state: RootState) => liveAuctions.select(state).loading;
export const selectLiveOffersLoading = (state: RootState) => {
  const { loading, isRefreshing } = liveOffers.select(state);
  return loading || isRefreshing;
};
