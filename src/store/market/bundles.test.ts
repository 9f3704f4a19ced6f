import { Currencies } from '@/constants/currencies';
import { createStore } from '@/store/store';
import { ensurePriceInfo } from '@/store/utils/operations';
import { testApi } from '@/testing/testApi';
import { getBundleTotal } from '@/utils/bundles';
import {
  bundlesSheet,
  getMarketPageLiveBundles,
  getPostBundlesFilters,
  liveBundles,
  selectLiveBundleActiveFilters,
  selectLiveBundleFilters,
  selectLiveBundles,
  updateLiveBundleLeagues,
} from './bundles';

const api = testApi();

const RATES = { ethToEur: 2000, ethToUsd: 2500, ethToGbp: 1600 } as never;
const { defaults } = liveBundles;

test('the query holds what is filtered by, and nothing that could change the address', () => {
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

test('a refresh keeps the bundles while it waits and when it fails, and filters narrow them', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  await store.dispatch(getMarketPageLiveBundles());
  const all = selectLiveBundles(store.getState());
  expect(all.length).toBeGreaterThan(10);

  api.fault('POST_ONGOING_BUNDLES_ENDPOINT', '500');
  const refresh = store.dispatch(getMarketPageLiveBundles());
  expect(selectLiveBundles(store.getState())).toBe(all);
  await refresh;
  expect(selectLiveBundles(store.getState())).toBe(all);

  store.dispatch(liveBundles.set({ scarcities: ['UNIQUE'] }));
  await store.dispatch(getMarketPageLiveBundles());
  const unique = selectLiveBundles(store.getState());
  expect(unique.length).toBeLessThan(all.length);
  expect(unique.every(({ cards }) => cards.some(({ card }) => card.Scarcity === 'UNIQUE'))).toBe(true);
});

test('null stands for no bundles, and is no failure', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  await store.dispatch(getMarketPageLiveBundles());
  api.fault('POST_ONGOING_BUNDLES_ENDPOINT', 'null');
  await store.dispatch(getMarketPageLiveBundles());
  expect(liveBundles.select(store.getState())).toMatchObject({ rows: [], loading: false, hasFailed: false });
});

test('the last league that is taken away leaves all of them, which counts as no filter', async () => {
  const store = createStore();
  await store.dispatch(ensurePriceInfo());
  const press = () => void store.dispatch(updateLiveBundleLeagues('laliga'));
  press();
  expect(selectLiveBundleActiveFilters(store.getState())).toBe(1);
  press();
  expect(selectLiveBundleFilters(store.getState()).leagues).toEqual(['all']);
  expect(selectLiveBundleActiveFilters(store.getState())).toBe(0);
  store.dispatch(bundlesSheet.change.toggleAll('leagues'));
  expect(selectLiveBundleFilters(store.getState()).leagues).toEqual([]);

  const asked = api.requests().length;
  store.dispatch(bundlesSheet.change.updateCurrency(Currencies.eur));
  expect(selectLiveBundleFilters(store.getState()).localCurrency).toBe('eur');
  expect(api.requests()).toHaveLength(asked);
  // What was to follow the changes is done with it.
  await store.dispatch(getMarketPageLiveBundles());
});

test.each([
  [[1, 2, 3], 6],
  [[1, -1, 3], -1],
  [[0, 0], 0],
])('bundled cards of %j are worth %i', (values, total) => expect(getBundleTotal(values)).toBe(total));
