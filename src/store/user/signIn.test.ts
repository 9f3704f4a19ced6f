import { GET_AUTH_PROFILE_ENDPOINT, GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { Errors } from '@/api/errors';
import { QBApi } from '@/api/QBApi';
import { Locales } from '@/constants/locales';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { createStore } from '@/store/store';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import type { FaultKind } from '../../../server/core/controls';
import { initializeUser, restoreSignIn, userLoggedOut } from './operations';
import { setLocale } from './userSlice';

const api = testApi({ as: '' });
const ONE_HOUR_MS = 3_600_000;
const accessToken = () => getSecureStoreKey(SecureStoreKeys.AccessToken);
const countTokenRenewals = () => api.requests('POST_AUTH_REFRESH_TOKENS_ENDPOINT').length;
const fetchExchangeRates = () => QBApi({ endpoint: GET_PRICE_INFO_ENDPOINT });
const fetchProfile = () => QBApi({ endpoint: GET_AUTH_PROFILE_ENDPOINT });

let store: ReturnType<typeof createStore>;
const getUser = () => store.getState().user;
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
});

/** Signs in with a token that has expired on the server, but still looks valid to the device. */
const signInWithExpiredToken = async () => {
  await signInAndStoreSession('nina'); // the server already has Nina's language, so no save is pending
  await store.dispatch(initializeUser());
  api.advance(ONE_HOUR_MS);
};

test('renews the tokens only once for several refused requests, then completes all of them', async () => {
  await signInWithExpiredToken();
  const results = await Promise.all([fetchExchangeRates(), fetchProfile(), fetchExchangeRates()]);
  expect(results.map(({ success }) => success)).toEqual([true, true, true]);
  expect(countTokenRenewals()).toBe(1);
  expect(getUser().isConnected).toBe(true);
});

test('signs out before reporting a failed request if the server has ended the session', async () => {
  await signInWithExpiredToken();
  await setAsyncStorageKey(AsyncStorageKeys.Theme, 'dark');
  await setAsyncStorageKey('gameweeks_vl_football', [1]);
  store.dispatch(setLocale(Locales.fr));
  api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
  expect(await fetchExchangeRates()).toEqual({ success: false, error: Errors.UnauthorizedThenFailedRequestError });
  expect(getUser()).toMatchObject({ isConnected: false, vexaloSlug: '', manager: null, locale: Locales.fr });
  expect(await Promise.all(Object.values(SecureStoreKeys).map(getSecureStoreKey))).toEqual(Array(5).fill(null));
  expect(await getAsyncStorageKey(AsyncStorageKeys.Theme)).toBeNull();
  expect(await getAsyncStorageKey('gameweeks_vl_football')).toEqual([1]);
});

test.each<FaultKind>(['500', 'notJson', 'errorBody'])(
  'stays signed in if renewing the tokens fails with %s',
  async (fault) => {
    await signInWithExpiredToken();
    const previousToken = await accessToken();
    api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', fault);
    expect(await fetchExchangeRates()).toMatchObject({ error: Errors.UnauthorizedThenFailedRequestError });
    expect(getUser().isConnected).toBe(true);
    expect(await accessToken()).toBe(previousToken);
    expect(await fetchExchangeRates()).toMatchObject({ success: true });
  },
);

test('stays signed in if the app is closed while it stores renewed tokens', async () => {
  await signInWithExpiredToken();
  const { write } = secureStorage;
  jest.spyOn(secureStorage, 'write').mockImplementationOnce(write).mockRejectedValueOnce(new Error('Closed'));
  await fetchExchangeRates();
  api.advance(ONE_HOUR_MS);
  expect(await fetchExchangeRates()).toMatchObject({ success: true });
});

test('doesn’t renew the tokens a second time if a request is refused even with new tokens', async () => {
  await signInWithExpiredToken();
  api.fault('GET_PRICE_INFO_ENDPOINT', '401', { times: 2 });
  expect(await fetchExchangeRates()).toMatchObject({ error: Errors.UnauthorizedError, status: 401 });
  expect(countTokenRenewals()).toBe(1);
});

test.each(['successful', 'lost'])('signs out after a %s request', async (outcome) => {
  await signInWithExpiredToken();
  if (outcome === 'lost') api.fault('POST_AUTH_LOGOUT_ENDPOINT', 'connectionLost', { times: 2 });
  await store.dispatch(userLoggedOut({}));
  expect(getUser().isConnected).toBe(false);
  expect(await accessToken()).toBeNull();
});

test('ignores a profile that arrives after signing out', async () => {
  await signInAndStoreSession('marie');
  api.delay('GET_AUTH_PROFILE_ENDPOINT', 50);
  const lateRequest = store.dispatch(initializeUser());
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await lateRequest;
  expect(getUser().isConnected).toBe(false);
});

test('doesn’t store tokens that arrive after signing out', async () => {
  await signInWithExpiredToken();
  api.delay('POST_AUTH_REFRESH_TOKENS_ENDPOINT', 50);
  const lateRequest = fetchExchangeRates();
  while (!countTokenRenewals()) await new Promise(setImmediate);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(await lateRequest).toMatchObject({ success: false });
  expect(await accessToken()).toBeNull();
});

test('keeps the next user signed in when an earlier sign-out completes late', async () => {
  await signInAndStoreSession('marie');
  api.delay('POST_AUTH_LOGOUT_ENDPOINT', 100);
  const lateRequest = store.dispatch(userLoggedOut({}));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await signInAndStoreSession('noah');
  await store.dispatch(initializeUser());
  await lateRequest;
  expect(getUser().vexaloSlug).toBe('noah-tressigny');
  expect(await accessToken()).not.toBeNull();
});

describe('at startup', () => {
  const signedInUser = { isConnected: true, username: 'marie', vexaloSlug: 'marie-orvelin' };
  const signedOutUser = { isConnected: false, username: '', vexaloSlug: '' };

  test.each<[string, object, boolean, FaultKind[]]>([
    ['restores a valid sign-in', signedInUser, true, []],
    ['renews an expired sign-in', signedInUser, true, []],
    ['renews an expired sign-in at the second attempt', signedInUser, true, ['500']],
    ['keeps an expired sign-in while the server fails', signedInUser, false, ['500', '500']],
    ["doesn't restore a sign-in that the server has ended", { ...signedInUser, isConnected: false }, false, ['401']],
  ])('%s', async (description, expected, hasProfile, faults) => {
    if (description !== 'restores a valid sign-in') api.tokenLife(0);
    await signInAndStoreSession('marie');
    api.tokenLife(ONE_HOUR_MS);
    faults.forEach((fault) => api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', fault, { times: faults.length }));
    await store.dispatch(restoreSignIn());
    expect(getUser()).toMatchObject(expected);
    expect(!!getUser().manager?.Nickname).toBe(hasProfile);
  });

  test.each([
    ['without a token', null],
    ['with an invalid token', 'abc.def'],
  ])('stays signed out %s', async (_, token) => {
    if (token) await setSecureStoreKey(SecureStoreKeys.AccessToken, token);
    await store.dispatch(restoreSignIn());
    expect(getUser()).toMatchObject(signedOutUser);
    expect(api.requests()).toEqual([]);
  });

  test.each<[string, string, FaultKind | undefined]>([
    ['can’t be fetched', 'marie', '500'],
    ['has no manager', 'lea', undefined],
  ])('a profile that %s doesn’t prevent signing in', async (_, username, fault) => {
    await signInAndStoreSession(username);
    if (fault) api.fault('GET_AUTH_PROFILE_ENDPOINT', fault);
    await store.dispatch(restoreSignIn());
    expect(getUser()).toMatchObject({ isConnected: true, username, manager: null });
  });
});
