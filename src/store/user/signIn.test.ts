import { GET_AUTH_PROFILE_ENDPOINT, GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { Errors } from '@/api/errors';
import { QBApi } from '@/api/QBApi';
import { Locales } from '@/constants/locales';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { createStore } from '@/store/store';
import { storeSignIn } from '@/testing/storeSignIn';
import { testApi } from '@/testing/testApi';
import type { FaultKind } from '../../../server/core/controls';
import { initializeUser, restoreSignIn, userLoggedOut } from './operations';
import { setLocale } from './userSlice';

const api = testApi({ as: '' });
const HOUR = 3_600_000;
const accessToken = () => getSecureStoreKey(SecureStoreKeys.AccessToken);
const renewals = () => api.requests('POST_AUTH_REFRESH_TOKENS_ENDPOINT').length;
const prices = () => QBApi({ endpoint: GET_PRICE_INFO_ENDPOINT });
const profile = () => QBApi({ endpoint: GET_AUTH_PROFILE_ENDPOINT });

let store: ReturnType<typeof createStore>;
const user = () => store.getState().user;
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
});

/** A sign-in that the server takes for run out, while the device does not. */
const signInLongAgo = async () => {
  await storeSignIn('nina'); // the server knows her language: none is still being saved
  await store.dispatch(initializeUser());
  api.advance(HOUR);
};

test('requests that are refused together are renewed once, and all of them answered', async () => {
  await signInLongAgo();
  const results = await Promise.all([prices(), profile(), prices()]);
  expect(results.map(({ success }) => success)).toEqual([true, true, true]);
  expect(renewals()).toBe(1);
  expect(user().isConnected).toBe(true);
});

test('a sign-in that the server ends is over before the request has failed', async () => {
  await signInLongAgo();
  await setAsyncStorageKey(AsyncStorageKeys.Theme, 'dark');
  await setAsyncStorageKey('gameweeks_vl_football', [1]);
  store.dispatch(setLocale(Locales.fr));
  api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
  expect(await prices()).toEqual({ success: false, error: Errors.UnauthorizedThenFailedRequestError });
  expect(user()).toMatchObject({ isConnected: false, vexaloSlug: '', manager: null, locale: Locales.fr });
  expect(await Promise.all(Object.values(SecureStoreKeys).map(getSecureStoreKey))).toEqual(Array(5).fill(null));
  expect(await getAsyncStorageKey(AsyncStorageKeys.Theme)).toBeNull();
  expect(await getAsyncStorageKey('gameweeks_vl_football')).toEqual([1]);
});

test.each<FaultKind>(['500', 'notJson', 'errorBody'])('a renewal that fails by %s ends no sign-in', async (fault) => {
  await signInLongAgo();
  const before = await accessToken();
  api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', fault);
  expect(await prices()).toMatchObject({ error: Errors.UnauthorizedThenFailedRequestError });
  expect(user().isConnected).toBe(true);
  expect(await accessToken()).toBe(before);
  expect(await prices()).toMatchObject({ success: true });
});

test('a request that is refused with new tokens as well is not renewed again', async () => {
  await signInLongAgo();
  api.fault('GET_PRICE_INFO_ENDPOINT', '401', { times: 2 });
  expect(await prices()).toMatchObject({ error: Errors.UnauthorizedError, status: 401 });
  expect(renewals()).toBe(1);
});

test.each(['answered', 'lost'])('signing out works with a request that is %s', async (how) => {
  await signInLongAgo();
  if (how === 'lost') api.fault('POST_AUTH_LOGOUT_ENDPOINT', 'brokenLine', { times: 2 });
  await store.dispatch(userLoggedOut({}));
  expect(user().isConnected).toBe(false);
  expect(await accessToken()).toBeNull();
});

test('what was asked before a sign-out changes nothing after it', async () => {
  await storeSignIn('marie');
  api.delay('GET_AUTH_PROFILE_ENDPOINT', 50);
  const late = store.dispatch(initializeUser());
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await late;
  expect(user().isConnected).toBe(false);
});

test('a renewal that is answered after a sign-out leaves no tokens', async () => {
  await signInLongAgo();
  api.delay('POST_AUTH_REFRESH_TOKENS_ENDPOINT', 50);
  const late = prices();
  while (!renewals()) await new Promise(setImmediate);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(await late).toMatchObject({ success: false });
  expect(await accessToken()).toBeNull();
});

test('a sign-out that is answered late leaves the next manager signed in', async () => {
  await storeSignIn('marie');
  api.delay('POST_AUTH_LOGOUT_ENDPOINT', 100);
  const late = store.dispatch(userLoggedOut({}));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await storeSignIn('noah');
  await store.dispatch(initializeUser());
  await late;
  expect(user().vexaloSlug).toBe('noah-tressigny');
  expect(await accessToken()).not.toBeNull();
});

describe('at start', () => {
  const connected = { isConnected: true, username: 'marie', vexaloSlug: 'marie-orvelin' };
  const unknown = { isConnected: false, username: '', vexaloSlug: '' };

  test.each<[string, object, boolean, FaultKind[]]>([
    ['a sign-in that lasts', connected, true, []],
    ['one that has run out', connected, true, []],
    ['one that has run out and is renewed at the second try', connected, true, ['500']],
    ['one that has run out without a network', connected, false, ['500', '500']],
    ['one that the server has ended', { ...connected, isConnected: false }, false, ['401']],
  ])('%s', async (sign, expected, hasProfile, faults) => {
    if (sign !== 'a sign-in that lasts') api.tokenLife(0);
    await storeSignIn('marie');
    api.tokenLife(HOUR);
    faults.forEach((fault) => api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', fault, { times: faults.length }));
    await store.dispatch(restoreSignIn());
    expect(user()).toMatchObject(expected);
    expect(!!user().manager?.Nickname).toBe(hasProfile);
  });

  test.each([
    ['nobody', null],
    ['what is no token', 'abc.def'],
  ])('%s', async (_, token) => {
    if (token) await setSecureStoreKey(SecureStoreKeys.AccessToken, token);
    await store.dispatch(restoreSignIn());
    expect(user()).toMatchObject(unknown);
    expect(api.requests()).toEqual([]);
  });

  test.each<[string, string, FaultKind | undefined]>([
    ['fails', 'marie', '500'],
    ['names no manager', 'lea', undefined],
  ])('a profile that %s keeps nobody out', async (_, username, fault) => {
    await storeSignIn(username);
    if (fault) api.fault('GET_AUTH_PROFILE_ENDPOINT', fault);
    await store.dispatch(restoreSignIn());
    expect(user()).toMatchObject({ isConnected: true, username, manager: null });
  });
});
