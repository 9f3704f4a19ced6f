import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { testApi } from '@/testing/testApi';
import { updatePriceInfo } from './operations';
import { selectPriceInfo } from './selectors';

const api = testApi();
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('rates are asked for again when they are older than ten minutes, and outlive a sign-out', async () => {
  const store = createStore();
  const asks = async (after: number) => {
    jest.setSystemTime(Date.now() + after);
    const before = api.requests().length;
    await store.dispatch(updatePriceInfo());
    return api.requests().length > before;
  };
  api.fault('GET_PRICE_INFO_ENDPOINT', '500');
  expect([await asks(0), await asks(0)]).toEqual([true, true]);
  const held = selectPriceInfo(store.getState());
  expect(held).toMatchObject({ eth: 1 });
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect([await asks(10 * ONE_MINUTE_AS_MS), selectPriceInfo(store.getState())]).toEqual([false, held]);
  api.fault('GET_PRICE_INFO_ENDPOINT', 'emptyBody');
  expect([await asks(1), selectPriceInfo(store.getState())]).toEqual([true, held]);
  expect([await asks(1), await asks(-60 * ONE_MINUTE_AS_MS)]).toEqual([true, true]); // the clock is put right
});

test('the splash screen is hidden once, or again when the phone has refused', async () => {
  const hideSplash = jest.fn(async () => {}).mockRejectedValueOnce(new Error('not now'));
  jest.resetModules();
  jest.doMock('@/platform/splashScreen', () => ({ hideSplash }));
  const { hideSplashScreen } = require('./operations') as typeof import('./operations');
  const store = createStore();
  for (const _ of [1, 2, 3]) await store.dispatch(hideSplashScreen());
  expect(hideSplash).toHaveBeenCalledTimes(2);
  await store.dispatch(hydrateCache()); // the phone has given the running app another window
  await store.dispatch(hideSplashScreen());
  expect(hideSplash).toHaveBeenCalledTimes(3);
});
