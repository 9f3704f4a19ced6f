import { createSelector } from '@reduxjs/toolkit';
import { POST_ONGOING_BUNDLES_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { BundleFiltersRecord, BundleRecord } from '@/records/market';
import type { EthExchangeRates } from '@/records/prices';
import { createListFilters } from '@/store/filters/listFilters';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { getResultCount } from '@/store/lists/listState';
import type { AppThunk, RootState } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getNewValuesForListWithAll } from '@/utils/filters';
import { getEthPriceBounds } from '@/utils/prices';
import { withFields } from '@/utils/withFields';
import { DEFAULT_BUNDLE_FILTERS } from './defaultFilters';
import * as types from './operationTypes';

/** Returns the query string for the active filters. */
export const getPostBundlesFilters = (filters: BundleFiltersRecord, priceInfo: EthExchangeRates): string => {
  const toParameters = (name: string, values: readonly string[]) =>
    values.map((value) => `${name}=${encodeURIComponent(value)}`);
  const prices = getEthPriceBounds(filters.localCurrency, filters.bundlePriceRange, priceInfo);
  const parameters = [
    ...toParameters('scarcity', filters.scarcities),
    ...toParameters('league', filters.leagues),
    ...toParameters('competitionsEligible', filters.competitionsEligible),
    ...(filters.bundlePrice ? [`price=${prices.join(',')}`] : []),
  ];
  return parameters.length ? `?${parameters.join('&')}` : '';
};

export const getBundleId = ({ auction }: BundleRecord) => auction.AuctionId;

/** Live bundles. All of them are loaded in one request. */
export const liveBundles: FilteredList<BundleFiltersRecord, BundleRecord> = createFilteredList({
  name: 'liveBundles',
  filters: DEFAULT_BUNDLE_FILTERS,
  first: types.getMarketPageLiveBundles,
  again: types.refetchLiveBundles,
  keepsRows: true,
  needsPriceInfo: true,
  request: (filters, state) => {
    const priceInfo = selectPriceInfo(state);
    return (
      priceInfo && {
        endpoint: POST_ONGOING_BUNDLES_ENDPOINT + getPostBundlesFilters(filters, priceInfo),
        method: RestMethods.Post,
        body: {},
      }
    );
  },
  isList: true,
  parseResponse: (bundles: BundleRecord[]) => ({ bundles: withFields(bundles, 'auction', 'cards') }),
  getRows: ({ bundles }) => bundles,
  getRowId: getBundleId,
});

export const {
  loadFirst: getMarketPageLiveBundles,
  loadAgain: refetchLiveBundles,
  change: updateLiveBundlesFilters,
  reset: resetLiveBundlesFilters,
  selectFilters: selectLiveBundleFilters,
  selectVisibleRows: selectLiveBundles,
} = liveBundles;

export const bundleFilters = createListFilters(liveBundles, { prices: { bundlePriceRange: 'bundlePrice' } });

/** Selects or deselects a league. Deselecting the last one selects all leagues. */
export const updateLiveBundleLeagues =
  (slug: string): AppThunk<unknown> =>
  (dispatch, getState) => {
    const leagues = getNewValuesForListWithAll(selectLiveBundleFilters(getState()).leagues, slug);
    return dispatch(updateLiveBundlesFilters({ leagues }));
  };

export const selectLiveBundleActiveFilters = createSelector(
  [selectLiveBundleFilters],
  ({ scarcities, leagues: [league = 'all'], competitionsEligible, bundlePrice }) =>
    [scarcities.length, league !== 'all', competitionsEligible.length, bundlePrice].filter(Boolean).length,
);
export const selectLiveBundlesTotalNumber = (state: RootState) => getResultCount(liveBundles.select(state));
export const selectMarketPageLiveBundlesLoading = (state: RootState) => liveBundles.select(state).loading;
