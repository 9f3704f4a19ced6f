import { GET_AUTH_PROFILE_ENDPOINT } from '@/api/endpoints';
import { QBApi } from '@/api/QBApi';
import { Locales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { setI18nLanguage } from '@/i18n/translate';
import { AsyncStorageKeys, getAsyncStorageKey, setAsyncStorageKey } from '@/platform/asyncStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import { updateSelectedDay } from '@/store/games/gamesSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { hydrateCache } from '@/store/hydrateCache';
import { createStore } from '@/store/store';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { setEmailAddress } from './authSlice';
import { restoreSignIn, userLoggedOut } from './operations';
import { loginWithVexalo, logInWithQuillbit, logInWithVexaloCode, validateRegistration } from './signIn';

const api = testApi({ as: '' });
const LOGIN_FAILED_MESSAGE = 'Login failed, please try again.';
const waitForSignInEnd = () => new Promise((resolve) => setTimeout(resolve, 550));

let store: ReturnType<typeof createStore>;
const getState = () => store.getState();
const getSignInState = () => {
  const { isVerifyingAccount, errorMessage, isWrongAccount, isUnlinkedAccount } = getState().auth;
  return { isVerifyingAccount, errorMessage, isWrongAccount, isUnlinkedAccount };
};
const IDLE_SIGN_IN_STATE = {
  isVerifyingAccount: false,
  errorMessage: '',
  isWrongAccount: false,
  isUnlinkedAccount: false,
};

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  setI18nLanguage(Locales.enGb);
});

/** Signs in on Vexalo's page and returns to the app with its code. */
const signInWithVexalo = async (account: string) => {
  await store.dispatch(loginWithVexalo()); // the first call only fetches the page's URL
  const response = await fetch(`${getState().auth.loginUrl}/${account}`, { redirect: 'manual' });
  await response.text();
  const returnUrl = new URL(response.headers.get('location')!);
  await store.dispatch(logInWithVexaloCode(returnUrl.searchParams.get('code') ?? ''));
};

test('signs in with the returned code and shows the waiting screen a little longer', async () => {
  await signInWithVexalo('marie');
  expect(getState().user).toMatchObject({ isConnected: true, username: 'marie', vexaloSlug: 'marie-orvelin' });
  expect(getSignInState()).toEqual({ ...IDLE_SIGN_IN_STATE, isVerifyingAccount: true });
  await waitForSignInEnd();
  expect(getSignInState()).toEqual(IDLE_SIGN_IN_STATE);
  expect(await getSecureStoreKey(SecureStoreKeys.VexaloSlug)).toBe('marie-orvelin');
});

test('shows today’s games to the next user, not the day that the previous one chose', async () => {
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const { selectedDayIndex } = getState().games;
  store.dispatch(updateSelectedDay(selectedDayIndex + 1));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await signInWithVexalo('noah');
  expect(getState().games.selectedDayIndex).toBe(selectedDayIndex);
});

test.each([
  ['the same user signs in again', 'marie', true],
  ['another user signs in', 'noah', false],
])('keeps choices only for the same user after a sign-in has expired: %s', async (_, username, isKept) => {
  await signInAndStoreSession('marie');
  await setAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails, true);
  jest.setSystemTime(TEST_NOW + 40 * ONE_DAY_AS_MS);
  api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
  await store.dispatch(hydrateCache());
  await store.dispatch(restoreSignIn());
  expect(getState().user.isConnected).toBe(false);
  jest.setSystemTime(TEST_NOW);
  await store.dispatch(logInWithQuillbit(username, 'quillbit'));
  expect(getState().user).toMatchObject({ isConnected: true, username });
  expect(getSignInState().isVerifyingAccount).toBe(true);
  expect(await getSecureStoreKey(SecureStoreKeys.AccessToken)).toBeTruthy();
  expect(getState().leaderboards.showLineups).toBe(isKept);
  expect(await getAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails)).toBe(isKept || null);
});

test('ignores a link with a code while a user is signed in', async () => {
  await signInWithVexalo('marie');
  await signInWithVexalo('noah');
  expect(getState().user.username).toBe('marie');
});

test('completes a sign-in even if a request without a token fails meanwhile', async () => {
  const { responded, arrive } = holdNextResponse();
  const signIn = store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  await responded;
  expect(await QBApi({ endpoint: GET_AUTH_PROFILE_ENDPOINT })).toMatchObject({ success: false });
  arrive();
  await signIn;
  expect(getState().user.isConnected).toBe(true);
});

test('shows an error if the URL of the sign-in page can’t be fetched', async () => {
  api.fault('GET_MOBILE_LOGIN_URL_ENDPOINT', 'connectionLost', { times: 2 });
  await store.dispatch(loginWithVexalo());
  expect(getState().auth.errorMessage).toBe('Please check your internet connection and try again');
  await store.dispatch(loginWithVexalo());
  expect(getState().auth).toMatchObject({ errorMessage: '', loginUrl: expect.stringContaining('http') });
});

test.each([
  ['with a code that is refused', () => signInWithVexalo('refused'), { errorMessage: LOGIN_FAILED_MESSAGE }],
  ['without a code', () => signInWithVexalo('none'), { errorMessage: LOGIN_FAILED_MESSAGE }],
  ['with an account that is not linked', () => signInWithVexalo('lea'), { isUnlinkedAccount: true }],
  ['with a wrong password', () => store.dispatch(logInWithQuillbit('marie', 'typo')), { isWrongAccount: true }],
  ['with a locked account', () => store.dispatch(logInWithQuillbit('locked', 'quillbit')), { isWrongAccount: true }],
  ['without a password', () => store.dispatch(logInWithQuillbit('marie', '')), {}],
])('a sign-in %s stores no token on the device', async (_, signIn, expected) => {
  await signIn();
  expect(getSignInState()).toEqual({ ...IDLE_SIGN_IN_STATE, ...expected });
  expect(getState().user.isConnected).toBe(false);
  expect(await getSecureStoreKey(SecureStoreKeys.AccessToken)).toBeNull();
});

test('shows an error if the profile can’t be fetched', async () => {
  api.fault('GET_AUTH_PROFILE_ENDPOINT', '500');
  await store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  await waitForSignInEnd();
  expect(getSignInState()).toEqual({ ...IDLE_SIGN_IN_STATE, errorMessage: LOGIN_FAILED_MESSAGE });
});

test('marks the terms as accepted only once the server has accepted the registration', async () => {
  await store.dispatch(logInWithQuillbit('tom', 'quillbit'));
  expect(getState().user).toMatchObject({ isConnected: true, termsAccepted: false });
  store.dispatch(setEmailAddress(' tom@mail.example '));
  api.fault('POST_VALIDATE_REGISTRATION_ENDPOINT', '500');
  await store.dispatch(validateRegistration());
  expect(getState().auth).toMatchObject({ accountValidationError: true, emailAddress: ' tom@mail.example ' });
  expect(getState().user.termsAccepted).toBe(false);
  await store.dispatch(validateRegistration());
  expect(getState().auth.accountValidationError).toBe(false);
  expect(getState().user).toMatchObject({ termsAccepted: true, emailAddress: 'tom@mail.example' });
  expect(api.requests('POST_VALIDATE_REGISTRATION_ENDPOINT').at(-1)).toMatchObject({
    body: { email: 'tom@mail.example', termsAccepted: true },
  });
});
