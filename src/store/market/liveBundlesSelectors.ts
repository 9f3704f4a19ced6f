import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { DEFAULT_BUNDLE_FILTERS } from './defaultFilters';
import { getChoiceSelectors, getFieldSelectors } from './filterSelectors';

export const selectLiveBundles = (state: RootState) => state.liveBundles.liveBundles;
export const selectLiveBundlesTotalNumber = (state: RootState) => selectLiveBundles(state).length;
export const selectMarketPageLiveBundlesLoading = (state: RootState) => state.liveBundles.loading;

export const selectLiveBundleFilters = (state: RootState) => state.liveBundles.filters;
const fields = getFieldSelectors(selectLiveBundleFilters, DEFAULT_BUNDLE_FILTERS);
export const {
  sport: selectMarketPageLiveBundlesSport,
  bundlePrice: selectMarketPageLiveBundlesPriceFilter,
  bundlePriceRange: selectMarketPageLiveBundlesPriceRange,
  scarcities: selectMarketPageLiveBundlesScarcities,
  localCurrency: selectMarketPageLiveBundlesCurrency,
  competitionsEligible: selectLiveBundlesEligibleCompetitions,
  leagues: selectMarketPageLiveBundlesLeagues,
} = fields;

export const {
  allLeaguesEnabled: selectLiveBundlesAllLeaguesEnabled,
  leaguesLabel: selectLiveBundlesLeaguesLabel,
  allEligibleCompetitions: selectLiveBundlesAllEligibleCompetitions,
  allEligibleCompetitionsEnabled: selectLiveBundlesAllEligibleCompetitionsEnabled,
  eligibleCompetitionsLabel: selectLiveBundlesEligibleCompetitionSubtitle,
} = getChoiceSelectors(selectLiveBundleFilters, fields);

export const selectLiveBundleActiveFilters = createSelector(
  [selectLiveBundleFilters],
  ({ scarcities, leagues: [league = 'all'], bundlePrice }) =>
    Number(scarcities.length > 0) + Number(league !== 'all') + Number(bundlePrice),
);
