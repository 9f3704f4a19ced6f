import { secureStorage } from '@/platform/deviceStorage';
import { getSecureStoreKey, SecureStoreKeys } from '@/platform/secureStore';
import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { setAreNotificationsAllowed, setToken } from './notificationsSlice';
import * as operations from './operations';

const api = testApi();
const request = jest.fn();
/** Mocks the notification permission, both its current state and the result of a prompt. */
const mockPermission = (permission: 'granted' | 'denied') => {
  request.mockClear().mockResolvedValue(permission);
  Object.defineProperties(globalThis, {
    Notification: { value: { requestPermission: request }, configurable: true },
    navigator: { value: { permissions: { query: async () => ({ state: permission }) } }, configurable: true },
  });
};

let store: ReturnType<typeof createStore>;
const getState = () => store.getState().notifications;
const getSnackbarMessage = () => store.getState().utils.snackbarMessage;
const getRegistrations = () => api.requests('ENABLE_NOTIFICATIONS_ENDPOINT').map(({ body }) => body);
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  mockPermission('granted');
  store = createStore();
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  store.dispatch(setUser({ isConnected: true }));
});

test.each(['granted', 'denied'] as const)(
  'uses the current permission at app start without prompting (%s)',
  async (permission) => {
    mockPermission(permission);
    await store.dispatch(operations.registerDeviceIfAllowed('#F55205'));
    expect(request).not.toHaveBeenCalled();
    const isGranted = permission === 'granted';
    expect(getState()).toMatchObject({ token: isGranted ? 'browser' : '', areNotificationsAllowed: isGranted });
    const registration = {
      enabled_channel: 'Games events',
      expo_push_token: 'browser',
      old_known_expo_push_tokens: [],
      os: 'android',
    };
    expect(getRegistrations()).toEqual(isGranted ? [registration] : []);
  },
);

test.each([
  ['["old"]', ['old'], '["old","browser"]'],
  ['["browser","old"]', ['old'], '["browser","old"]'],
  ['broken', [], 'broken'],
])(
  'with the stored tokens %s, asks the server to forget %j',
  async (storedTokens, forgottenTokens, newStoredTokens) => {
    await secureStorage.write(SecureStoreKeys.OldExpoPushTokens, storedTokens);
    await store.dispatch(operations.enableNotifications('browser'));
    expect(getRegistrations()).toMatchObject([{ old_known_expo_push_tokens: forgottenTokens }]);
    expect(await getSecureStoreKey(SecureStoreKeys.OldExpoPushTokens)).toBe(newStoredTokens);
  },
);

test("doesn't prompt for the permission again once the device is registered", async () => {
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  expect(request).toHaveBeenCalledTimes(1);
  expect(getState().areNotificationsAllowed).toBe(true);
});

test('registers the device when the settings are opened, then fetches which notifications are enabled', async () => {
  await store.dispatch(operations.refreshNotificationSettings());
  expect(api.requests().flatMap(({ endpoints }) => endpoints)).toEqual([
    'ENABLE_NOTIFICATIONS_ENDPOINT',
    'POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT',
    'GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT',
  ]);

  api.fault('ENABLE_NOTIFICATIONS_ENDPOINT', '500');
  await store.dispatch(operations.refreshNotificationSettings());
  // A failed request doesn't undo an earlier registration.
  expect(getState()).toMatchObject({ token: 'browser', areNotificationsAllowed: true });

  mockPermission('denied');
  await store.dispatch(operations.refreshNotificationSettings());
  expect(getState()).toMatchObject({ token: '', areNotificationsAllowed: false });
});

test('updates the market setting after the server has accepted it, and restores it at the next start', async () => {
  const toggle = () => store.dispatch(operations.toggleMarketNotifications());
  await toggle();
  expect(getRegistrations()).toEqual([]); // a device that isn't registered has nothing to toggle

  store.dispatch(setToken('browser'));
  api.fault('ENABLE_NOTIFICATIONS_ENDPOINT', '500');
  await toggle();
  expect([getState().areMarketNotificationsAllowed, getSnackbarMessage()]).toEqual([false, 'Save failed']);
  await toggle();
  expect([getState().areMarketNotificationsAllowed, getSnackbarMessage()]).toEqual([
    true,
    'Market notifications enabled.',
  ]);

  store = createStore();
  await store.dispatch(operations.getMarketNotificationsStatus('browser'));
  expect(getState().areMarketNotificationsAllowed).toBe(true);
  store.dispatch(setToken('browser'));
  await toggle();
  expect(getState().areMarketNotificationsAllowed).toBe(false);
});

test('restores the market setting when the user allows notifications through a button', async () => {
  store.dispatch(setToken('browser'));
  await store.dispatch(operations.enableMarketNotifications());
  store = createStore();
  await store.dispatch(operations.checkAndPromptNotificationsPermissions());
  expect(getState().areMarketNotificationsAllowed).toBe(true);
});

test('clears the error about the market status once the status has loaded, even if it is off', async () => {
  const request = async () => {
    await store.dispatch(operations.getMarketNotificationsStatus('browser'));
    return getState().haveFailed.market;
  };
  api.fault('POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT', '500');
  expect([await request(), await request()]).toEqual([true, false]);
});

test('ignores a registration that completes after a sign-out, and sends no further requests', async () => {
  api.delay('ENABLE_NOTIFICATIONS_ENDPOINT', 30);
  const lateRegistration = store.dispatch(operations.checkAndPromptNotificationsPermissions());
  await waitUntil(() => getRegistrations().length === 1);
  await store.dispatch(userLoggedOut({ skipRequest: true }));
  store.dispatch(setAreNotificationsAllowed(true));
  await lateRegistration;
  expect(getState()).toMatchObject({ token: '', areNotificationsAllowed: true });
  expect(api.requests('POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT')).toEqual([]);
});
