import { configureStore, createReducer } from '@reduxjs/toolkit';
import { GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { Errors } from '@/api/errors';
import { Currencies } from '@/constants/currencies';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { PriceInfo } from '@/records/prices';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { until } from '@/testing/until';
import { apiSlice } from './apiSlice';
import { askAllAnew } from './askAllAnew';
import { isFailure } from './isFailure';
import { queryType } from './queryType';
import { createStore } from './store';
import { userLoggedOut } from './user/operations';

const api = testApi();
const asked = () => api.requests('GET_PRICE_INFO_ENDPOINT').length;

const { getRates } = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getRates: build.query<PriceInfo, Currencies>({ query: () => ({ endpoint: GET_PRICE_INFO_ENDPOINT }) }),
  }),
}).endpoints;
const rates = getRates.select(Currencies.eur);

test('an answer is asked for once, and a slice can keep it', async () => {
  const getRatesType = queryType<PriceInfo, Currencies>('getRates');
  const kept = createReducer<unknown>(null, (listen) => {
    listen.addMatcher(getRatesType.fulfilled, (_, { payload, meta }) => ({
      rate: payload[meta.arg.originalArgs],
      timestamp: meta.baseQueryMeta?.timestamp,
    }));
  });
  const store = configureStore({
    reducer: { api: apiSlice.reducer, kept },
    middleware: (usual) => usual().concat(apiSlice.middleware),
  });
  await Promise.all([1, 2].map(() => store.dispatch(getRates.initiate(Currencies.eur))));
  expect(asked()).toBe(1);
  expect(store.getState().kept).toEqual({ rate: 2500, timestamp: new Date(TEST_NOW).toISOString() });
});

test.each([
  ['403', 'Not authorized'],
  ['emptyBody', Errors.JSONParseError],
] as const)('the failure %s becomes the error %s of the entry', async (fault, error) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  api.fault('GET_PRICE_INFO_ENDPOINT', fault);
  await store.dispatch(getRates.initiate(Currencies.eur));
  expect(rates(store.getState())).toMatchObject({ isError: true, error });
});

test('what is no list is no answer where a list is asked for', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { getNames } = apiSlice.injectEndpoints({
    endpoints: (build) => ({
      getNames: build.query<string[], void>({ query: () => ({ endpoint: GET_PRICE_INFO_ENDPOINT, isList: true }) }),
    }),
  }).endpoints;
  expect(await createStore().dispatch(getNames.initiate())).toMatchObject({ isError: true });
});

test('the next manager gets answers of his own', async () => {
  const store = createStore();
  await store.dispatch(getRates.initiate(Currencies.eur));
  expect(rates(store.getState()).data).toHaveProperty('eur');
  api.delay('GET_PRICE_INFO_ENDPOINT', 50);
  const late = store.dispatch(getRates.initiate(Currencies.eur, { forceRefetch: true }));
  while (asked() < 2) await new Promise(setImmediate);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(rates(store.getState()).data).toBeUndefined();
  expect(JSON.stringify(store.getState().api)).not.toContain('getRates');
  await store.dispatch(getRates.initiate(Currencies.eur));
  await late;
  expect(rates(store.getState())).toMatchObject({ isSuccess: true, data: { eur: 2500 } });
  expect(asked()).toBe(3);
});

test('what open screens show is asked for again once it is old, and until it has come', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  const update = () => store.dispatch(askAllAnew({ oldOnly: true }));
  const shown = store.dispatch(getRates.initiate(Currencies.eur));
  await shown;
  await until(() => Object.keys(store.getState().api.subscriptions).length > 0); // it is told with a delay
  await update();
  expect(asked()).toBe(1);
  jest.setSystemTime(TEST_NOW + 9 * ONE_HOUR_AS_MS);
  api.fault('GET_PRICE_INFO_ENDPOINT', '500');
  expect(isFailure(await update())).toBe(true);
  expect(rates(store.getState()).data).toHaveProperty('eur');
  expect(isFailure(await update())).toBe(false);
  await update();
  expect(asked()).toBe(3);
  shown.unsubscribe();
});
