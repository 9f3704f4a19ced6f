import { configureStore, createReducer } from '@reduxjs/toolkit';
import { GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { Errors } from '@/api/errors';
import { Currencies } from '@/constants/currencies';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { EthExchangeRates } from '@/records/prices';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { waitUntil } from '@/testing/waitUntil';
import { apiSlice } from './apiSlice';
import { createQueryType } from './createQueryType';
import { isFailure } from './isFailure';
import { refetchAllQueries } from './refetchAllQueries';
import { createStore } from './store';
import { userLoggedOut } from './user/operations';

const api = testApi();
const countRequests = () => api.requests('GET_PRICE_INFO_ENDPOINT').length;

const { getRates } = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getRates: build.query<EthExchangeRates, Currencies>({ query: () => ({ endpoint: GET_PRICE_INFO_ENDPOINT }) }),
  }),
}).endpoints;
const selectRates = getRates.select(Currencies.eur);

test('simultaneous queries share one request, and slices can store the response', async () => {
  const getRatesType = createQueryType<EthExchangeRates, Currencies>('getRates');
  const ratesReducer = createReducer<unknown>(null, (builder) => {
    builder.addMatcher(getRatesType.fulfilled, (_, { payload, meta }) => ({
      rate: payload[meta.arg.originalArgs],
      timestamp: meta.baseQueryMeta?.timestamp,
    }));
  });
  const store = configureStore({
    reducer: { api: apiSlice.reducer, kept: ratesReducer },
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(apiSlice.middleware),
  });
  await Promise.all([1, 2].map(() => store.dispatch(getRates.initiate(Currencies.eur))));
  expect(countRequests()).toBe(1);
  expect(store.getState().kept).toEqual({ rate: 2500, timestamp: new Date(TEST_NOW).toISOString() });
});

test.each([
  ['403', 'Not authorized'],
  ['emptyBody', Errors.JSONParseError],
] as const)('the failure %s is stored as the error %s of the cache entry', async (fault, error) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  api.fault('GET_PRICE_INFO_ENDPOINT', fault);
  await store.dispatch(getRates.initiate(Currencies.eur));
  expect(selectRates(store.getState())).toMatchObject({ isError: true, error });
});

test('a response that isn’t a list is an error if a list is expected', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { getNames } = apiSlice.injectEndpoints({
    endpoints: (build) => ({
      getNames: build.query<string[], void>({ query: () => ({ endpoint: GET_PRICE_INFO_ENDPOINT, isList: true }) }),
    }),
  }).endpoints;
  expect(await createStore().dispatch(getNames.initiate())).toMatchObject({ isError: true });
});

test('the next user doesn’t get cached or pending responses of the previous one', async () => {
  const store = createStore();
  await store.dispatch(getRates.initiate(Currencies.eur));
  expect(selectRates(store.getState()).data).toHaveProperty('eur');
  api.delay('GET_PRICE_INFO_ENDPOINT', 50);
  const lateRequest = store.dispatch(getRates.initiate(Currencies.eur, { forceRefetch: true }));
  while (countRequests() < 2) await new Promise(setImmediate);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(selectRates(store.getState()).data).toBeUndefined();
  expect(JSON.stringify(store.getState().api)).not.toContain('getRates');
  await store.dispatch(getRates.initiate(Currencies.eur));
  await lateRequest;
  expect(selectRates(store.getState())).toMatchObject({ isSuccess: true, data: { eur: 2500 } });
  expect(countRequests()).toBe(3);
});

test('stale data of open screens is refetched, and stays stale if that fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  const refetchStale = () => store.dispatch(refetchAllQueries({ staleOnly: true }));
  const subscription = store.dispatch(getRates.initiate(Currencies.eur));
  await subscription;
  // RTK Query adds subscriptions to the state with a delay, and only subscribed data is refetched.
  await waitUntil(() => Object.keys(store.getState().api.subscriptions).length > 0);
  await refetchStale();
  expect(countRequests()).toBe(1);
  jest.setSystemTime(TEST_NOW + 9 * ONE_HOUR_AS_MS);
  api.fault('GET_PRICE_INFO_ENDPOINT', '500');
  expect(isFailure(await refetchStale())).toBe(true);
  expect(selectRates(store.getState()).data).toHaveProperty('eur');
  expect(isFailure(await refetchStale())).toBe(false);
  await refetchStale();
  expect(countRequests()).toBe(3);
  subscription.unsubscribe();
});
