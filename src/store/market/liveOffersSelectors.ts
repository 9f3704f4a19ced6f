import { createSelector } from '@reduxjs/toolkit';
import { getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import { selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import { areModified, countActiveFilters, getFilterSelectors, getResultsNumber } from './filterSelectors';
import { getOfferId } from './liveOffersSlice';
import { getDistinct } from './pageReducers';
import { getOffersPlayingStatus } from './requestBodies';
import { getSportFields } from './sportFields';

export const selectMarketPageLiveOffers = (state: RootState) => state.liveOffers.liveOffers;
export const selectUniqueLiveOffers = createSelector([selectMarketPageLiveOffers], (offers) =>
  getDistinct(offers, getOfferId),
);
export const selectLiveOffersLoading = (state: RootState) => state.liveOffers.loading;
export const selectLiveOffersResultsNumber = ({ liveOffers }: RootState) =>
  getResultsNumber(liveOffers.totalOffers, liveOffers.hasTooMany);

export const selectLiveOffersFilters = (state: RootState) => state.liveOffers.filters;
export const liveOffersFilters = getFilterSelectors(selectLiveOffersFilters, DEFAULT_OFFERS_FILTERS);

export const selectLiveOffersOrderLabel = createSelector(
  [liveOffersFilters.order, selectLocale],
  (order) => getLiveTransactionsSortOrders().find(({ value }) => value === order)?.name,
);
export const selectLiveOffersAllSeasonsEnabled = (state: RootState) => liveOffersFilters.seasons(state).length > 0;
export const selectLiveOffersSeasonsLabel = createSelector(
  [liveOffersFilters.seasons, selectAllFootballSeasonsWithClassic],
  getSelectedSeasonsLabel,
);
export const selectLiveOffersPlayingStatus = (state: RootState) =>
  getOffersPlayingStatus(selectLiveOffersFilters(state));

export const selectLiveOffersActiveFilters = createSelector([selectLiveOffersFilters], (filters) => {
  // Baseball's own status is never chosen here, and the one that it shares with football counts for football alone.
  const [status = 'all'] = filters[getSportFields(filters.sport).playingStatus];
  return countActiveFilters(filters, status !== 'all', filters.seasons.length > 0);
});

/** Empty while no preset is applied. */
export const selectLiveOffersSelectedPreset = (state: RootState) => state.liveOffers.selectedPresetName;
export const selectLiveOffersSelectedPresetFilters = (state: RootState) => state.liveOffers.presetFilters;
export const selectLiveOffersFiltersModified = createSelector(
  [selectLiveOffersFilters, selectLiveOffersSelectedPresetFilters],
  (filters, preset) => areModified(filters, preset ?? DEFAULT_OFFERS_FILTERS),
);
