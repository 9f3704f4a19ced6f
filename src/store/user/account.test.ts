import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { translate } from '@/i18n/translate';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { waitForAllChanges } from '@/store/createQueue';
import { exportLineups } from '@/store/lineupBuilder/exportLineups';
import { createManagersWatchList } from '@/store/results/managersWatchlistChanges';
import { setCreationWatchListName, toggleChosenManager } from '@/store/results/managersWatchlistEditorSlice';
import { createStore } from '@/store/store';
import { NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { waitUntil } from '@/testing/waitUntil';
import {
  deleteAccount,
  getUserManagerDetails,
  updateMainCurrency,
  updateSecondaryCurrency,
  verifyEmailAddress,
} from './account';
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
  const getCurrencyRequests = () => api.requests('POST_UPDATE_MAIN_CURRENCY_ENDPOINT');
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
      store.dispatch(setUser({ ...oldCurrencies, vexaloId: 'm1' }));
      api.fault('POST_UPDATE_MAIN_CURRENCY_ENDPOINT', '500');
      await store.dispatch(updateMainCurrency(chosen));
      expect(getUser()).toMatchObject(oldCurrencies);
      await store.dispatch(updateMainCurrency(chosen));
      expect(getUser()).toMatchObject({ mainCurrency: chosen, secondaryCurrency: newSecondary });
      expect(getCurrencyRequests()).toHaveLength(2);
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

  test.each([
    ['secondary', 'noah', updateSecondaryCurrency(eur), ['gbp', eth]],
    ['main', 'marie', updateMainCurrency(usd), [usd, eth]],
  ])(
    'suits the account if the %s one is changed before the profile has loaded',
    async (_, username, change, expected) => {
      await signInAndStoreSession(username);
      await store.dispatch(change);
      await store.dispatch(initializeUser());
      expect([getUser().mainCurrency, getUser().secondaryCurrency]).toEqual(expected);
    },
  );

  test('isn’t changed by a previous user, whose profile was still loading at sign-out', async () => {
    const { responded, arrive } = holdNextResponse();
    const lateChoice = store.dispatch(updateSecondaryCurrency(eur));
    await responded;
    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await signIn('noah');
    arrive();
    await lateChoice;
    expect(getCurrencyRequests()).toEqual([]);
  });

  test('is the last one chosen, even if the profile hasn’t loaded yet', async () => {
    const { responded, arrive } = holdNextResponse();
    const changes = [store.dispatch(updateMainCurrency(usd))];
    await responded;
    changes.push(store.dispatch(updateMainCurrency(eur)));
    await new Promise((resolve) => setTimeout(resolve, 50));
    arrive();
    await Promise.all(changes);
    expect(getUser().mainCurrency).toBe(eur);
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
    while (!getCurrencyRequests().length) await new Promise(setImmediate);
    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await Promise.all(choices);
    expect(getCurrencyRequests()).toHaveLength(1);
  });
});

test('keeps the last of two email addresses, even if the first request takes longer', async () => {
  await signIn('marie');
  api.delay('VERIFY_EMAIL', 100);
  const firstChange = store.dispatch(verifyEmailAddress({ email: 'first@new.example' }));
  await waitUntil(() => api.requests('VERIFY_EMAIL').length > 0);
  api.delay('VERIFY_EMAIL', 0);
  await Promise.all([firstChange, store.dispatch(verifyEmailAddress({ email: 'second@new.example' }))]);
  expect(getUser().emailAddress).toBe('second@new.example');
  await store.dispatch(initializeUser());
  expect(getUser().emailAddress).toBe('second@new.example');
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

test.each([
  ['VERIFY_EMAIL', () => store.dispatch(verifyEmailAddress({ email: 'marie@new.example' }))],
  ['POST_ADD_WATCHLIST_ITEMS_ENDPOINT', () => store.dispatch(createManagersWatchList())],
  [
    'POST_EXPORT_LUB_DRAFT_ENDPOINT',
    () =>
      store.dispatch(
        exportLineups({ force: true, draft: { draftId: 'default', gameweekNumber: NEXT_GAMEWEEK.GwNumber } }),
      ),
  ],
] as const)('completes the request %s even if the user logs out meanwhile', async (endpoint, change) => {
  await signIn('marie');
  store.dispatch(setCreationWatchListName('Friends'));
  store.dispatch(toggleChosenManager({ Slug: 'noah-tressigny', Nickname: 'Noah' }));
  api.delay(endpoint, 50);
  const result = change();
  await new Promise(setImmediate);
  await store.dispatch(userLoggedOut({}));
  expect((await result).meta.requestStatus).toBe('fulfilled');
});

test('doesn’t end the next session if another sign-out finishes while pending changes are saved', async () => {
  await signIn('marie');
  api.delay('VERIFY_EMAIL', 50);
  void store.dispatch(verifyEmailAddress({ email: 'marie@new.example' }));
  const lateSignOut = store.dispatch(userLoggedOut({}));
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  await signIn('noah');
  await lateSignOut;
  expect(api.requests('POST_AUTH_LOGOUT_ENDPOINT')).toEqual([]);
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
    await waitForAllChanges(1000);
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

  test("isn't replaced by the device's if the user chooses one for an account that has none", async () => {
    api.fault('POST_UPDATE_LOCALE_ENDPOINT', '500');
    await signIn('marie');
    await waitForLocaleSave();
    api.delay('POST_UPDATE_LOCALE_ENDPOINT', 200);
    void store.dispatch(updateLocale(Locales.fr));
    await store.dispatch(initializeUser());
    await waitForAllChanges(1000);
    expect(getUser().locale).toBe('fr');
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
