import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { translate } from '@/i18n/translate';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { waitForChanges } from '@/store/createQueue';
import { createStore } from '@/store/store';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { deleteAccount, getUserManagerDetails, updateMainCurrency, updateSecondaryCurrency } from './account';
import { initializeLanguage, updateLocale } from './locale';
import { initializeUser, userLoggedOut } from './operations';
import { setUser } from './userSlice';

const api = testApi({ as: '' });
let store: ReturnType<typeof createStore>;
const getUser = () => store.getState().user;

const setDeviceLanguage = (language: string) =>
  Object.defineProperty(globalThis, 'navigator', { value: { language }, configurable: true });
const signIn = async (account: string) => {
  await signInAndStoreSession(account);
  await store.dispatch(initializeUser());
};
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  setDeviceLanguage('en-US');
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
});

test('keeps the last of two quick currency changes, and shows an error if a change is refused', async () => {
  await signIn('marie');
  api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
  const choices = [updateMainCurrency(Currencies.usd), updateMainCurrency(Currencies.gbp)];
  await Promise.all([...choices, updateSecondaryCurrency(null)].map((choice) => store.dispatch(choice)));
  expect(getUser()).toMatchObject({ mainCurrency: 'gbp', secondaryCurrency: null });
  await store.dispatch(initializeUser());
  expect(getUser()).toMatchObject({ mainCurrency: 'gbp', secondaryCurrency: null });

  api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
  await store.dispatch(updateMainCurrency(Currencies.eur));
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('0'));
  await store.dispatch(updateMainCurrency(Currencies.eur));
  expect(getUser().mainCurrency).toBe('gbp');
  expect(store.getState().utils.snackbarMessage).toBe('Save failed');
});

describe('the main currency', () => {
  const { eth, eur, usd } = Currencies;
  const getRequests = () => api.requests('POST_UPDATE_MAIN_CURRENCY_ENDPOINT');
  beforeEach(() => signInAndStoreSession('nina'));

  test.each([
    [eth, usd, eur, eth],
    [eur, eth, eth, null],
    [eur, null, usd, null],
    [eth, usd, eth, usd],
  ])(
    'changes from %s with secondary currency %s to %s with %s, unless the server refuses',
    async (main, secondary, chosen, newSecondary) => {
      const oldCurrencies = { mainCurrency: main, secondaryCurrency: secondary };
      store.dispatch(setUser(oldCurrencies));
      api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
      await store.dispatch(updateMainCurrency(chosen));
      expect(getUser()).toMatchObject(oldCurrencies);
      await store.dispatch(updateMainCurrency(chosen));
      expect(getUser()).toMatchObject({ mainCurrency: chosen, secondaryCurrency: newSecondary });
      expect(getRequests()).toHaveLength(2);
    },
  );

  test('isn’t overwritten by a profile requested before the change', async () => {
    await store.dispatch(initializeUser());
    const { responded, arrive } = holdNextResponse();
    const lateRequest = store.dispatch(initializeUser());
    await responded;
    await store.dispatch(updateMainCurrency(usd));
    arrive();
    await lateRequest;
    expect(getUser().mainCurrency).toBe(usd);
  });

  test('is saved even if it was chosen just before "Log out"', async () => {
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
    void store.dispatch(updateMainCurrency(usd));
    void store.dispatch(updateMainCurrency(Currencies.gbp));
    await store.dispatch(userLoggedOut({}));
    await signIn('nina');
    expect(getUser().mainCurrency).toBe('gbp');
  });

  test('isn’t saved for the next user if it was still queued at sign-out', async () => {
    store.dispatch(setUser({ isConnected: true }));
    api.delay('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', 20);
    const choices = [eur, usd].map((currency) => store.dispatch(updateMainCurrency(currency)));
    while (!getRequests().length) await new Promise(setImmediate);
    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await Promise.all(choices);
    expect(getRequests()).toHaveLength(1);
  });
});

test("fetches the user's manager details once a day", async () => {
  await signIn('marie');
  const fetchDetails = () => store.dispatch(getUserManagerDetails());
  await fetchDetails();
  await fetchDetails();
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toHaveLength(1);
  jest.setSystemTime(TEST_NOW + ONE_DAY_AS_MS);
  await fetchDetails();
  jest.setSystemTime(TEST_NOW);
  expect(api.requests('GET_MANAGER_INFO_ENDPOINT')).toHaveLength(2);
});

test('stays signed in if the account can’t be deleted', async () => {
  await signIn('marie');
  api.fault('POST_DELETE_ACCOUNT_ENDPOINT', '500');
  await store.dispatch(deleteAccount());
  expect(getUser()).toMatchObject({ isConnected: true, deleteAccountError: true });
  await store.dispatch(deleteAccount());
  expect(getUser()).toMatchObject({ isConnected: false, deleteAccountError: false });
});

describe('the language', () => {
  const getStoredLocale = () => getSecureStoreKey(SecureStoreKeys.Locale);
  const waitForLocaleSave = async () => {
    while (!api.requests('POST_UPDATE_LOCALE_ENDPOINT').length) await new Promise(setImmediate);
    await waitForChanges();
  };

  test.each([
    ['en-US', '', 'en-US'],
    ['fr-CA', '', 'fr'],
    ['en-AU', '', 'en-GB'],
    ['de-DE', '', 'en-GB'],
    ['en-GB', 'fr', 'fr'],
  ])('of a device set to %s, with %p stored by the last run, is %s', async (deviceLanguage, storedLocale, expected) => {
    setDeviceLanguage(deviceLanguage);
    if (storedLocale) await setSecureStoreKey(SecureStoreKeys.Locale, storedLocale);
    await store.dispatch(initializeLanguage());
    expect(getUser().locale).toBe(expected);
    expect(await getStoredLocale()).toBe(expected);
  });

  test('is taken from the server and applies to texts by the time the store changes', async () => {
    await store.dispatch(initializeLanguage());
    const texts: string[] = [];
    store.subscribe(() => getUser().locale === Locales.fr && texts.push(translate('bottomBar.market')));
    await signIn('noah');
    expect(texts[0]).toBe('Marché');
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toEqual([]);
  });

  test('is saved for an account that has none', async () => {
    await store.dispatch(initializeLanguage());
    await signIn('marie');
    await waitForLocaleSave();
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toMatchObject([{ body: { value: 'en-US' } }]);
  });

  test("of the previous user isn't saved for the next one, who gets the device's language", async () => {
    await signIn('noah');
    await store.dispatch(userLoggedOut({}));
    expect(getUser().locale).toBe('fr');
    await signIn('marie');
    await waitForLocaleSave();
    expect(api.requests('POST_UPDATE_LOCALE_ENDPOINT')).toMatchObject([{ body: { value: 'en-US' } }]);
    expect(getUser().locale).toBe('en-US');
  });

  test('changes once the server has accepted it', async () => {
    await signIn('nina');
    api.fault('POST_UPDATE_LOCALE_ENDPOINT', '500');
    await store.dispatch(updateLocale(Locales.fr));
    expect(getUser().locale).toBe('en-GB');
    await store.dispatch(updateLocale(Locales.fr));
    expect(getUser().locale).toBe('fr');
    expect(await getStoredLocale()).toBe('fr');
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('""')); // an empty string counts as success
    await store.dispatch(updateLocale(Locales.enGb));
    expect(getUser().locale).toBe('en-GB');
  });
});
