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
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { storeSignIn } from '@/testing/storeSignIn';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { setEmailAddress } from './authSlice';
import { restoreSignIn, userLoggedOut } from './operations';
import { loginWithVexalo, logInWithQuillbit, logInWithVexaloCode, validateRegistration } from './signIn';

const api = testApi({ as: '' });
const refusal = 'Login failed, please try again.';
const waiting = () => new Promise((done) => setTimeout(done, 550));

let store: ReturnType<typeof createStore>;
const state = () => store.getState();
const shown = () => {
  const { isVerifyingAccount, errorMessage, isWrongAccount, isUnlinkedAccount } = state().auth;
  return { isVerifyingAccount, errorMessage, isWrongAccount, isUnlinkedAccount };
};
const NOTHING = { isVerifyingAccount: false, errorMessage: '', isWrongAccount: false, isUnlinkedAccount: false };

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  setI18nLanguage(Locales.enGb);
});

/** Signs in on the outside game's page, and brings its code back. */
const comeBackAs = async (account: string) => {
  await store.dispatch(loginWithVexalo()); // learns where the page is, and opens nothing yet
  const answer = await fetch(`${state().auth.loginUrl}/${account}`, { redirect: 'manual' });
  await answer.text();
  const back = new URL(answer.headers.get('location')!);
  await store.dispatch(logInWithVexaloCode(back.searchParams.get('code') ?? ''));
};

test('whoever comes back with a code is let in, and the waiting screen stays for a moment', async () => {
  await comeBackAs('marie');
  expect(state().user).toMatchObject({ isConnected: true, username: 'marie', vexaloSlug: 'marie-orvelin' });
  expect(shown()).toEqual({ ...NOTHING, isVerifyingAccount: true });
  await waiting();
  expect(shown()).toEqual(NOTHING);
  expect(await getSecureStoreKey(SecureStoreKeys.VexaloSlug)).toBe('marie-orvelin');
});

test('the next manager finds the games on today’s day, not on the one that the last one chose', async () => {
  store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
  const { selectedDayIndex } = state().games;
  store.dispatch(updateSelectedDay(selectedDayIndex + 1));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await comeBackAs('noah');
  expect(state().games.selectedDayIndex).toBe(selectedDayIndex);
});

test.each([
  ['himself finds his choices again', 'marie', true],
  ['somebody else finds none of his', 'noah', false],
])('where a sign-in ran out while the app was closed, the manager %s', async (_, username, isKept) => {
  await storeSignIn('marie');
  await setAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails, true);
  jest.setSystemTime(TEST_NOW + 40 * ONE_DAY_AS_MS);
  api.fault('POST_AUTH_REFRESH_TOKENS_ENDPOINT', '401');
  await store.dispatch(hydrateCache());
  await store.dispatch(restoreSignIn());
  expect(state().user.isConnected).toBe(false);
  jest.setSystemTime(TEST_NOW);
  await store.dispatch(logInWithQuillbit(username, 'quillbit'));
  expect(state().user).toMatchObject({ isConnected: true, username });
  expect(shown().isVerifyingAccount).toBe(true);
  expect(await getSecureStoreKey(SecureStoreKeys.AccessToken)).toBeTruthy();
  expect(state().leaderboards.showLineups).toBe(isKept);
  expect(await getAsyncStorageKey(AsyncStorageKeys.LeaderboardsShowDetails)).toBe(isKept || null);
});

test('a link with a code leaves whoever is signed in alone', async () => {
  await comeBackAs('marie');
  await comeBackAs('noah');
  expect(state().user.username).toBe('marie');
});

test('what the last manager left undone refuses nobody', async () => {
  const { given, arrive } = holdNextAnswer();
  const signIn = store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  await given;
  expect(await QBApi({ endpoint: GET_AUTH_PROFILE_ENDPOINT })).toMatchObject({ success: false });
  arrive();
  await signIn;
  expect(state().user.isConnected).toBe(true);
});

test('a sign-in page that cannot be had is told', async () => {
  api.fault('GET_MOBILE_LOGIN_URL_ENDPOINT', 'brokenLine', { times: 2 });
  await store.dispatch(loginWithVexalo());
  expect(state().auth.errorMessage).toBe('Please check your internet connection and try again');
  await store.dispatch(loginWithVexalo());
  expect(state().auth).toMatchObject({ errorMessage: '', loginUrl: expect.stringContaining('http') });
});

test.each([
  ['with a code that is refused', () => comeBackAs('refused'), { errorMessage: refusal }],
  ['without a code', () => comeBackAs('none'), { errorMessage: refusal }],
  ['with an account that is not linked', () => comeBackAs('lea'), { isUnlinkedAccount: true }],
  ['with a wrong password', () => store.dispatch(logInWithQuillbit('marie', 'typo')), { isWrongAccount: true }],
  ['with a locked account', () => store.dispatch(logInWithQuillbit('locked', 'quillbit')), { isWrongAccount: true }],
  ['without a password', () => store.dispatch(logInWithQuillbit('marie', '')), {}],
])('a sign-in %s leaves nothing on the phone', async (_, signIn, expected) => {
  await signIn();
  expect(shown()).toEqual({ ...NOTHING, ...expected });
  expect(state().user.isConnected).toBe(false);
  expect(await getSecureStoreKey(SecureStoreKeys.AccessToken)).toBeNull();
});

test('a profile that does not come is told', async () => {
  api.fault('GET_AUTH_PROFILE_ENDPOINT', '500');
  await store.dispatch(logInWithQuillbit('marie', 'quillbit'));
  await waiting();
  expect(shown()).toEqual({ ...NOTHING, errorMessage: refusal });
});

test('the terms are accepted once the server knows it', async () => {
  await store.dispatch(logInWithQuillbit('tom', 'quillbit'));
  expect(state().user).toMatchObject({ isConnected: true, termsAccepted: false });
  store.dispatch(setEmailAddress(' tom@mail.example '));
  api.fault('POST_VALIDATE_REGISTRATION_ENDPOINT', '500');
  await store.dispatch(validateRegistration());
  expect(state().auth).toMatchObject({ accountValidationError: true, emailAddress: ' tom@mail.example ' });
  expect(state().user.termsAccepted).toBe(false);
  await store.dispatch(validateRegistration());
  expect(state().auth.accountValidationError).toBe(false);
  expect(state().user.termsAccepted).toBe(true);
  expect(api.requests('POST_VALIDATE_REGISTRATION_ENDPOINT').at(-1)).toMatchObject({
    body: { email: 'tom@mail.example', termsAccepted: true },
  });
});
