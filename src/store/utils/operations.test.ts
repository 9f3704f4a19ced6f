import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { testApi } from '@/testing/testApi';
import { updatePriceInfo } from './operations';
import { selectPriceInfo } from './selectors';

const api = testApi();
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('refetches the exchange rates after ten minutes and keeps them on sign-out', async () => {
  const store = createStore();
  const refetchesAfter = async (elapsedMs: number) => {
    jest.setSystemTime(Date.now() + elapsedMs);
    const previousCount = api.requests().length;
    await store.dispatch(updatePriceInfo());
    return api.requests().length > previousCount;
  };
  api.fault('GET_PRICE_INFO_ENDPOINT', '500');
  expect([await refetchesAfter(0), await refetchesAfter(0)]).toEqual([true, true]);
  const exchangeRates = selectPriceInfo(store.getState());
  expect(exchangeRates).toMatchObject({ eth: 1 });
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect([await refetchesAfter(10 * ONE_MINUTE_AS_MS), selectPriceInfo(store.getState())]).toEqual([
    false,
    exchangeRates,
  ]);
  api.fault('GET_PRICE_INFO_ENDPOINT', 'emptyBody');
  expect([await refetchesAfter(1), selectPriceInfo(store.getState())]).toEqual([true, exchangeRates]);
  // The rates are also refetched after the clock has been set back.
  expect([await refetchesAfter(1), await refetchesAfter(-60 * ONE_MINUTE_AS_MS)]).toEqual([true, true]);
});

test('hides the splash screen once, and tries again after a failure', async () => {
  const hideSplash = jest.fn(async () => {}).mockRejectedValueOnce(new Error('not now'));
  jest.resetModules();
  jest.doMock('@/platform/splashScreen', () => ({ hideSplash }));
  const { hideSplashScreen } = require('./operations') as typeof import('./operations');
  const store = createStore();
  for (const _ of [1, 2, 3]) await store.dispatch(hideSplashScreen());
  expect(hideSplash).toHaveBeenCalledTimes(2);
  await store.dispatch(hydrateCache()); // the system has opened a new window for the running app
  await store.dispatch(hideSplashScreen());
  expect(hideSplash).toHaveBeenCalledTimes(3);
});
