import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import { areModified, countActiveFilters, getFilterSelectors, getResultsNumber } from './filterSelectors';
import { getAuctionId } from './liveAuctionsSlice';
import { getDistinct } from './pageReducers';
import { getSportFields } from './sportFields';

export const selectMarketPageLiveAuctions = (state: RootState) => state.liveAuctions.liveAuctions;
export const selectUniqueLiveAuctions = createSelector([selectMarketPageLiveAuctions], (auctions) =>
  getDistinct(auctions, getAuctionId),
);
export const selectLiveAuctionsLoading = (state: RootState) => state.liveAuctions.loading;
export const selectLiveAuctionsResultsNumber = ({ liveAuctions }: RootState) =>
  getResultsNumber(liveAuctions.totalAuctions, liveAuctions.hasTooMany);

export const selectLiveAuctionsFilters = (state: RootState) => state.liveAuctions.filters;
export const liveAuctionsFilters = getFilterSelectors(selectLiveAuctionsFilters, DEFAULT_AUCTIONS_FILTERS);

export const selectLiveAuctionsActiveFilters = createSelector([selectLiveAuctionsFilters], (filters) =>
  countActiveFilters(filters, filters[getSportFields(filters.sport).playingStatus].length > 0),
);

/** Empty while no preset is applied. */
export const selectLiveAuctionsSelectedPreset = (state: RootState) => state.liveAuctions.selectedPresetName;
export const selectLiveAuctionsSelectedPresetFilters = (state: RootState) => state.liveAuctions.presetFilters;
export const selectLiveAuctionsFiltersModified = createSelector(
  [selectLiveAuctionsFilters, selectLiveAuctionsSelectedPresetFilters],
  (filters, preset) => areModified(filters, preset ?? DEFAULT_AUCTIONS_FILTERS),
);
