import { createSelector } from '@reduxjs/toolkit';
import { getFieldSelectors } from '@/store/filters/gameFilters';
import type { RootState } from '@/store/store';
import { DEFAULT_BUNDLE_FILTERS } from './defaultFilters';

export const selectLiveBundles = (state: RootState) => state.liveBundles.liveBundles;
export const selectMarketPageLiveBundlesLoading = (state: RootState) => state.liveBundles.loading;

export const selectLiveBundleFilters = (state: RootState) => state.liveBundles.filters;
export const liveBundlesFilters = getFieldSelectors(selectLiveBundleFilters, DEFAULT_BUNDLE_FILTERS);

export const selectLiveBundleActiveFilters = createSelector(
  [selectLiveBundleFilters],
  ({ scarcities, leagues: [league = 'all'], bundlePrice }) =>
    Number(scarcities.length > 0) + Number(league !== 'all') + Number(bundlePrice),
);
