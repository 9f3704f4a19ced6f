import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { translate } from '@/i18n/translate';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { changesEnded } from '@/store/createQueue';
import { createStore } from '@/store/store';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { storeSignIn } from '@/testing/storeSignIn';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { deleteAccount, getUserManagerDetails, updateMainCurrency, updateSecondaryCurrency } from './account';
import { initializeLanguage, updateLocale } from './locale';
import { initializeUser, userLoggedOut } from './operations';
import { setUser } from './userSlice';

const api = testApi({ as: '' });
let store: ReturnType<typeof createStore>;
const user = () => store.getState().user;

const phoneSpeaks = (language: string) =>
  Object.defineProperty(globalThis, 'navigator', { value: { language }, configurable: true });
const signIn = async (account: string) => {
  await storeSignIn(account);
  await store.dispatch(initializeUser());
};
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  phoneSpeaks('en-US');
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
});

test('of two quick choices the last one stays, and a refused one is told', async () => {
  await signIn('marie');
  api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
  const choices = [updateMainCurrency(Currencies.usd), updateMainCurrency(Currencies.gbp)];
  await Promise.all([...choices, updateSecondaryCurrency(null)].map((choice) => store.dispatch(choice)));
  expect(user()).toMatchObject({ mainCurrency: 'gbp', secondaryCurrency: null });
  await store.dispatch(initializeUser());
  expect(user()).toMatchObject({ mainCurrency: 'gbp', secondaryCurrency: null });

  api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
  await store.dispatch(updateMainCurrency(Currencies.eur));
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('0'));
  await store.dispatch(updateMainCurrency(Currencies.eur));
  expect(user().mainCurrency).toBe('gbp');
  expect(store.getState().utils.snackbarMessage).toBe('Save failed');
});

describe('a main currency', () => {
  const { eth, eur, usd } = Currencies;
  const requests = () => api.requests('POST_UPDATE_MAIN_CURRENCY_ENDPOINT');
  beforeEach(() => storeSignIn('nina'));

  test.each([
    [eth, usd, eur, eth],
    [eur, eth, eth, null],
    [eur, null, usd, null],
    [eth, usd, eth, usd],
  ])('%s beside %s that becomes %s has %s beside it, or stays when refused', async (main, second, chosen, then) => {
    const before = { mainCurrency: main, secondaryCurrency: second };
    store.dispatch(setUser(before));
    api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
    await store.dispatch(updateMainCurrency(chosen));
    expect(user()).toMatchObject(before);
    await store.dispatch(updateMainCurrency(chosen));
    expect(user()).toMatchObject({ mainCurrency: chosen, secondaryCurrency: then });
    expect(requests()).toHaveLength(2);
  });

  test('is not taken back by a profile from before', async () => {
    await store.dispatch(initializeUser());
    const { given, arrive } = holdNextAnswer();
    const late = store.dispatch(initializeUser());
    await given;
    await store.dispatch(updateMainCurrency(usd));
    arrive();
    await late;
    expect(user().mainCurrency).toBe(usd);
  });

  test('that was chosen just before "Log out" reaches the account', async () => {
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
    void store.dispatch(updateMainCurrency(usd));
    void store.dispatch(updateMainCurrency(Currencies.gbp));
    await store.dispatch(userLoggedOut({}));
    await signIn('nina');
    expect(user().mainCurrency).toBe('gbp');
  });

  test('that was chosen twice before a sign-out is not saved for the next manager', async () => {
    store.dispatch(setUser({ isConnected: true }));
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
    const choices = [eur, usd].map((currency) => store.dispatch(updateMainCurrency(currency)));
    while (!requests().length) await new Promise(setImmediate);
    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await Promise.all(choices);
    expect(requests()).toHaveLength(1);
  });
});

test("the manager's entry is asked for once a day", async () => {
  await signIn('marie');
  const ask = () => store.dispatch(getUserManagerDetails());
  await ask();
  await ask();
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toHaveLength(1);
  jest.setSystemTime(TEST_NOW + ONE_DAY_AS_MS);
  await ask();
  jest.setSystemTime(TEST_NOW);
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toHaveLength(2);
});

test('an account that could not be deleted stays signed in', async () => {
  await signIn('marie');
  api.fault('POST_DELETE_ACCOUNT_ENDPOINT', '500');
  await store.dispatch(deleteAccount());
  expect(user()).toMatchObject({ isConnected: true, deleteAccountError: true });
  await store.dispatch(deleteAccount());
  expect(user()).toMatchObject({ isConnected: false, deleteAccountError: false });
});

describe('the language', () => {
  const stored = () => getSecureStoreKey(SecureStoreKeys.Locale);
  const localeSaved = async () => {
    while (!api.requests('POST_UPDATE_LOCALE_ENDPOINT').length) await new Promise(setImmediate);
    await changesEnded();
  };

  test.each([
    ['en-US', '', 'en-US'],
    ['fr-CA', '', 'fr'],
    ['en-AU', '', 'en-GB'],
    ['de-DE', '', 'en-GB'],
    ['en-GB', 'fr', 'fr'],
  ])('of a phone that speaks %s, with %p kept from the last run, is %s', async (device, kept, expected) => {
    phoneSpeaks(device);
    if (kept) await setSecureStoreKey(SecureStoreKeys.Locale, kept);
    await store.dispatch(initializeLanguage());
    expect(user().locale).toBe(expected);
    expect(await stored()).toBe(expected);
  });

  test('on the server wins, and outside of screens it is there as soon as in the store', async () => {
    await store.dispatch(initializeLanguage());
    const texts: string[] = [];
    store.subscribe(() => user().locale === Locales.fr && texts.push(translate('bottomBar.market')));
    await signIn('noah');
    expect(texts[0]).toBe('Marché');
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toEqual([]);
  });

  test('is saved for an account that has none', async () => {
    await store.dispatch(initializeLanguage());
    await signIn('marie');
    await localeSaved();
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toMatchObject([{ body: { value: 'en-US' } }]);
  });

  test("of the last manager is not saved for the next one, whose phone's counts", async () => {
    await signIn('noah');
    await store.dispatch(userLoggedOut({}));
    expect(user().locale).toBe('fr');
    await signIn('marie');
    await localeSaved();
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toMatchObject([{ body: { value: 'en-US' } }]);
    expect(user().locale).toBe('en-US');
  });

  test('changes once the server has accepted it', async () => {
    await signIn('nina');
    api.fault('POST_UPDATE_LOCALE_ENDPOINT', '500');
    await store.dispatch(updateLocale(Locales.fr));
    expect(user().locale).toBe('en-GB');
    await store.dispatch(updateLocale(Locales.fr));
    expect(user().locale).toBe('fr');
    expect(await stored()).toBe('fr');
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('""')); // an empty text is a yes
    await store.dispatch(updateLocale(Locales.enGb));
    expect(user().locale).toBe('en-GB');
  });
});
