import { Currencies } from '@/constants/currencies';
import { createStore } from '@/store/store';
import { ensurePriceInfo } from '@/store/utils/operations';
import { testApi } from '@/testing/testApi';
import { getTotalBundleValue } from '@/utils/bundles';
import {
  bundleFilters,
  getMarketPageLiveBundles,
  getPostBundlesFilters,
  liveBundles,
  refetchLiveBundles,
  selectLiveBundleActiveFilters,
  selectLiveBundleFilters,
  selectLiveBundles,
  updateLiveBundleLeagues,
} from './bundles';

const api = testApi();

const RATES = { ethToEur: 2000, ethToUsd: 2500, ethToGbp: 1600 } as never;
const { defaults } = liveBundles;

test('builds an encoded query from the active filters', () => {
  expect(getPostBundlesFilters(defaults, RATES)).toBe('');
  const filters = {
    ...defaults,
    scarcities: ['LIMITED', 'SUPER RARE'],
    leagues: ['a&b'],
    bundlePrice: true,
    bundlePriceRange: ['0,5', '2'] as [string, string],
  };
  expect(getPostBundlesFilters(filters, RATES)).toBe(
    '?scarcity=LIMITED&scarcity=SUPER%20RARE&league=a%26b&price=0.5,2',
  );
});

test('keeps the bundles during a refresh and after a failed one, and applies filters', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  await store.dispatch(getMarketPageLiveBundles());
  const allBundles = selectLiveBundles(store.getState());
  expect(allBundles.length).toBeGreaterThan(10);

  api.fault('POST_ONGOING_BUNDLES_ENDPOINT', '500');
  const refresh = store.dispatch(refetchLiveBundles());
  // Without `loading`, an empty list doesn't show its loading state at each automatic refresh.
  expect(liveBundles.select(store.getState())).toMatchObject({ loading: false, rows: allBundles });
  await refresh;
  api.fault('POST_ONGOING_BUNDLES_ENDPOINT', '500');
  await store.dispatch(getMarketPageLiveBundles());
  expect(selectLiveBundles(store.getState())).toBe(allBundles);

  store.dispatch(liveBundles.set({ scarcities: ['UNIQUE'] }));
  await store.dispatch(getMarketPageLiveBundles());
  const uniqueBundles = selectLiveBundles(store.getState());
  expect(uniqueBundles.length).toBeLessThan(allBundles.length);
  expect(uniqueBundles.every(({ cards }) => cards.some(({ card }) => card.Scarcity === 'UNIQUE'))).toBe(true);
});

test('treats null as an empty list', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  await store.dispatch(getMarketPageLiveBundles());
  api.fault('POST_ONGOING_BUNDLES_ENDPOINT', 'null');
  await store.dispatch(getMarketPageLiveBundles());
  expect(liveBundles.select(store.getState())).toMatchObject({ rows: [], loading: false, hasFailed: false });
});

test('selects all leagues when the last one is removed, which counts as no filter', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  const toggleLeague = () => void store.dispatch(updateLiveBundleLeagues('laliga'));
  toggleLeague();
  expect(selectLiveBundleActiveFilters(store.getState())).toBe(1);
  toggleLeague();
  expect(selectLiveBundleFilters(store.getState()).leagues).toEqual(['all']);
  expect(selectLiveBundleActiveFilters(store.getState())).toBe(0);
  store.dispatch(bundleFilters.change.toggleAll('leagues'));
  expect(selectLiveBundleFilters(store.getState()).leagues).toEqual([]);

  const requestCount = api.requests().length;
  store.dispatch(bundleFilters.change.updateCurrency(Currencies.eur));
  expect(selectLiveBundleFilters(store.getState()).localCurrency).toBe('eur');
  expect(api.requests()).toHaveLength(requestCount);
  // Replaces the request that the changes have scheduled, so that it isn't sent after the test.
  await store.dispatch(getMarketPageLiveBundles());
});

test.each([
  [[1, 2, 3], 6],
  [[1, -1, 3], -1],
  [[0, 0], 0],
])('totals the card prices %j as %i', (prices, total) => expect(getTotalBundleValue(prices)).toBe(total));
