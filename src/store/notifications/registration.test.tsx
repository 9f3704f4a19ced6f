import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setAppActive } from '@/testing/appState';
import { createNotificationSettings } from './createNotificationSettings';
import { setUnsaved } from './gameNotificationsSlice';
import { debouncedUpdateGameNotification } from './gameOperations';
import { setToken } from './notificationsSlice';
import { refreshNotificationSettings, registerDeviceIfAllowed } from './operations';

let mockResolveToken = (_token: { data: string } | Promise<never>) => {};
jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  getPermissionsAsync: async () => ({ status: 'granted' }),
  requestPermissionsAsync: async () => ({ status: 'granted' }),
  // pending until the test resolves it, as on iOS without a network connection
  getExpoPushTokenAsync: () => new Promise((resolve) => (mockResolveToken = resolve)),
}));

const setup = () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('true'));
  const store = createStore();
  const after = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    const { isRegistering, haveFailed, token } = store.getState().notifications;
    return [isRegistering, haveFailed.registration, token];
  };
  return { store, after };
};

test('stops waiting for a push token after 15 seconds, but accepts one that arrives later', async () => {
  const { store, after } = setup();
  void store.dispatch(registerDeviceIfAllowed('#F55205'));
  expect(await after(1000)).toEqual([true, false, '']);
  expect(await after(15_000)).toEqual([false, true, '']);
  mockResolveToken({ data: 'late' });
  expect(await after(1000)).toEqual([false, false, 'late']);
});

test('waits the full 15 seconds again for the next user', async () => {
  const { store, after } = setup();
  void store.dispatch(registerDeviceIfAllowed('#F55205'));
  await after(10_000);
  void store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(await after(1000)).toEqual([false, false, '']);
  void store.dispatch(registerDeviceIfAllowed('#F55205'));
  expect(await after(10_000)).toEqual([true, false, '']);
  expect(await after(5000)).toEqual([false, true, '']);
});

test('loads the market setting even if the push service fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, after } = setup();
  store.dispatch(setToken('known'));
  void store.dispatch(refreshNotificationSettings());
  await after(0);
  mockResolveToken(Promise.reject(new Error('No push service')));
  expect(await after(1000)).toEqual([false, true, 'known']);
  expect(store.getState().notifications.areMarketNotificationsAllowed).toBe(true);
});

test('sends no more requests if the user signs out while the settings are loading', async () => {
  const { store, after } = setup();
  void store.dispatch(refreshNotificationSettings());
  await after(1000);
  jest.mocked(fetch).mockClear();
  void store.dispatch(userLoggedOut({ skipRequest: true }));
  mockResolveToken({ data: 'late' });
  await after(1000);
  expect(fetch).not.toHaveBeenCalled();
});

test("saves a pending change of a game's settings when the app goes to the background, where no timers run", async () => {
  const { store, after } = setup();
  store.dispatch(setUnsaved({ id: 'f1', unsaved: createNotificationSettings(() => true) }));
  store.dispatch(debouncedUpdateGameNotification('f1'));
  setAppActive(false);
  await after(0);
  expect(fetch).toHaveBeenLastCalledWith(expect.stringContaining('setupNotifications'), expect.anything());
});
