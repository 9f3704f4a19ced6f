import { createSelector } from '@reduxjs/toolkit';
import { POST_ONGOING_BUNDLES_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import type { BundlesFiltersRecord, BundleRecord } from '@/records/market';
import type { PriceInfo } from '@/records/prices';
import { gameFilters } from '@/store/filters/gameFilters';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import { countOf } from '@/store/lists/listState';
import type { PlainOperation, RootState } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { entriesWith } from '@/utils/entriesWith';
import { getNewValuesForListWithAll } from '@/utils/filters';
import { getEthBounds } from '@/utils/prices';
import { DEFAULT_BUNDLE_FILTERS } from './defaultFilters';
import * as types from './operationTypes';

/** The query of the filters; empty without any. */
export const getPostBundlesFilters = (filters: BundlesFiltersRecord, priceInfo: PriceInfo): string => {
  const write = (name: string, values: readonly string[]) =>
    values.map((value) => `${name}=${encodeURIComponent(value)}`);
  const prices = getEthBounds(filters.localCurrency, filters.bundlePriceRange, priceInfo);
  const parameters = [
    ...write('scarcity', filters.scarcities),
    ...write('league', filters.leagues),
    ...write('competitionsEligible', filters.competitionsEligible),
    ...(filters.bundlePrice ? [`price=${prices.join(',')}`] : []),
  ];
  return parameters.length ? `?${parameters.join('&')}` : '';
};

export const getBundleId = ({ auction }: BundleRecord) => auction.AuctionId;

/** They come all at once. */
export const liveBundles: FilteredList<BundlesFiltersRecord, BundleRecord> = filteredList({
  name: 'liveBundles',
  filters: DEFAULT_BUNDLE_FILTERS,
  first: types.getMarketPageLiveBundles,
  keepsRows: true,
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
  answer: (bundles: BundleRecord[]) => ({ bundles: entriesWith(bundles, 'auction', 'cards') }),
  rows: ({ bundles }) => bundles,
  idOf: getBundleId,
});

export const {
  loadFirst: getMarketPageLiveBundles,
  change: updateLiveBundlesFilters,
  reset: resetLiveBundlesFilters,
  selectFilters: selectLiveBundleFilters,
  selectShown: selectLiveBundles,
} = liveBundles;

export const bundlesSheet = gameFilters(liveBundles, { prices: { bundlePriceRange: 'bundlePrice' } });

/** The last league that is taken away leaves all of them. */
export const updateLiveBundleLeagues =
  (slug: string): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const leagues = getNewValuesForListWithAll(selectLiveBundleFilters(getState()).leagues, slug);
    return dispatch(updateLiveBundlesFilters({ leagues }));
  };

export const selectLiveBundleActiveFilters = createSelector(
  [selectLiveBundleFilters],
  ({ scarcities, leagues: [league = 'all'], competitionsEligible, bundlePrice }) =>
    [scarcities.length, league !== 'all', competitionsEligible.length, bundlePrice].filter(Boolean).length,
);
export const selectLiveBundlesTotalNumber = (state: RootState) => countOf(liveBundles.select(state));
export const selectMarketPageLiveBundlesLoading = (state: RootState) => liveBundles.select(state).loading;
