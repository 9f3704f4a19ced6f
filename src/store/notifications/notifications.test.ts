import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { setAreNotificationsAllowed, setToken } from './notificationsSlice';
import * as operations from './operations';

const api = testApi();
const ask = jest.fn();
/** What the manager has decided, or will when he is asked. */
const phoneSays = (permission: 'granted' | 'denied') => {
  ask.mockClear().mockResolvedValue(permission);
  Object.defineProperties(globalThis, {
    Notification: { value: { requestPermission: ask }, configurable: true },
    navigator: { value: { permissions: { query: async () => ({ state: permission }) } }, configurable: true },
  });
};

let store: ReturnType<typeof createStore>;
const state = () => store.getState().notifications;
const told = () => store.getState().utils.snackbarMessage;
const registrations = () => api.requests('ENABLE_NOTIFICATIONS_ENDPOINT').map(({ body }) => body);
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  phoneSays('granted');
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  store.dispatch(setUser({ isConnected: true }));
});

test.each(['granted', 'denied'] as const)('at start nobody is asked; a phone that says %s', async (permission) => {
  phoneSays(permission);
  await store.dispatch(operations.registerUnasked('#F55205'));
  expect(ask).not.toHaveBeenCalled();
  const isGranted = permission === 'granted';
  expect(state()).toMatchObject({ token: isGranted ? 'browser' : '', areNotificationsAllowed: isGranted });
  const registration = {
    enabled_channel: 'Games events',
    expo_push_token: 'browser',
    old_known_expo_push_tokens: [],
    os: 'android',
  };
  expect(registrations()).toEqual(isGranted ? [registration] : []);
});

test.each([
  ['["old"]', ['old'], '["old","browser"]'],
  ['["browser","old"]', ['old'], '["browser","old"]'],
  ['broken', [], 'broken'],
])('of the earlier tokens %s the server forgets %j', async (kept, forgotten, keptThen) => {
  await secureStorage.write(SecureStoreKeys.OldExpoPushTokens, kept);
  await store.dispatch(operations.enableNotifications('browser'));
  expect(registrations()).toMatchObject([{ old_known_expo_push_tokens: forgotten }]);
  expect(await getSecureStoreKey(SecureStoreKeys.OldExpoPushTokens)).toBe(keptThen);
});

test('a button asks for the permission only while there is none', async () => {
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  expect(ask).toHaveBeenCalledTimes(1);
  expect(state().areNotificationsAllowed).toBe(true);
});

test('the settings register the phone, and then ask what is on for it', async () => {
  await store.dispatch(operations.refreshNotificationSettings());
  expect(api.requests().flatMap(({ endpoints }) => endpoints)).toEqual([
    'ENABLE_NOTIFICATIONS_ENDPOINT',
    'POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT',
    'GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT',
  ]);

  api.fault('ENABLE_NOTIFICATIONS_ENDPOINT', '500');
  await store.dispatch(operations.refreshNotificationSettings());
  // Whoever is registered stays so, whether or not the server can say it again.
  expect(state()).toMatchObject({ token: 'browser', areNotificationsAllowed: true });

  phoneSays('denied');
  await store.dispatch(operations.refreshNotificationSettings());
  expect(state()).toMatchObject({ token: '', areNotificationsAllowed: false });
});

test("the market's notifications switch once the server has accepted it, and are found again", async () => {
  const toggle = () => store.dispatch(operations.toggleMarketNotifications());
  await toggle();
  expect(registrations()).toEqual([]); // an unregistered phone has none to switch

  store.dispatch(setToken('browser'));
  api.fault('ENABLE_NOTIFICATIONS_ENDPOINT', '500');
  await toggle();
  expect([state().areMarketNotificationsAllowed, told()]).toEqual([false, 'Save failed']);
  await toggle();
  expect([state().areMarketNotificationsAllowed, told()]).toEqual([true, 'Market notifications enabled.']);

  store = createStore();
  await store.dispatch(operations.getMarketNotificationsStatus('browser'));
  expect(state().areMarketNotificationsAllowed).toBe(true);
  store.dispatch(setToken('browser'));
  await toggle();
  expect(state().areMarketNotificationsAllowed).toBe(false);
});

test("whoever allows notifications at a button finds the market's as he left them", async () => {
  store.dispatch(setToken('browser'));
  await store.dispatch(operations.enableMarketNotifications());
  store = createStore();
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  expect(state().areMarketNotificationsAllowed).toBe(true);
});

test("the market's status has failed only until it is known, be it off", async () => {
  const ask = async () => {
    await store.dispatch(operations.getMarketNotificationsStatus('browser'));
    return state().haveFailed.market;
  };
  api.fault('POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT', '500');
  expect([await ask(), await ask()]).toEqual([true, false]);
});

test('a registration that is answered after a sign-out changes and asks nothing for the next manager', async () => {
  api.delay('ENABLE_NOTIFICATIONS_ENDPOINT', 30);
  const late = store.dispatch(operations.checkAndPromptNotificationsPermissions());
  await until(() => registrations().length === 1);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  store.dispatch(setAreNotificationsAllowed(true));
  await late;
  expect(state()).toMatchObject({ token: '', areNotificationsAllowed: true });
  expect(api.requests('POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT')).toEqual([]);
});
