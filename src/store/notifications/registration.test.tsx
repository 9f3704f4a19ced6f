import { createStore } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { comeToFront } from '@/testing/appState';
import { setUnsaved } from './gameNotificationsSlice';
import { debouncedUpdateGameNotification } from './gameOperations';
import { setToken } from './notificationsSlice';
import { refreshNotificationSettings, registerUnasked } from './operations';
import { settingsOf } from './settingsOf';

let mockGiveToken = (_token: { data: string } | Promise<never>) => {};
jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  getPermissionsAsync: async () => ({ status: 'granted' }),
  requestPermissionsAsync: async () => ({ status: 'granted' }),
  getExpoPushTokenAsync: () => new Promise((give) => (mockGiveToken = give)), // an iPhone without a network
}));

const begin = () => {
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

test('a phone that gets no token is not for ever about to be registered; a late one counts', async () => {
  const { store, after } = begin();
  void store.dispatch(registerUnasked('#F55205'));
  expect(await after(1000)).toEqual([true, false, '']);
  expect(await after(15_000)).toEqual([false, true, '']);
  mockGiveToken({ data: 'late' });
  expect(await after(1000)).toEqual([false, false, 'late']);
});

test('whoever signs in meanwhile has 15 seconds of his own', async () => {
  const { store, after } = begin();
  void store.dispatch(registerUnasked('#F55205'));
  await after(10_000);
  void store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(await after(1000)).toEqual([false, false, '']);
  void store.dispatch(registerUnasked('#F55205'));
  expect(await after(10_000)).toEqual([true, false, '']);
  expect(await after(5000)).toEqual([false, true, '']);
});

test("the settings find the market's notifications on though the push service fails meanwhile", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, after } = begin();
  store.dispatch(setToken('known'));
  void store.dispatch(refreshNotificationSettings());
  await after(0);
  mockGiveToken(Promise.reject(new Error('No push service')));
  expect(await after(1000)).toEqual([false, true, 'known']);
  expect(store.getState().notifications.areMarketNotificationsAllowed).toBe(true);
});

test('settings that a sign-out closes ask nothing more', async () => {
  const { store, after } = begin();
  void store.dispatch(refreshNotificationSettings());
  await after(1000);
  jest.mocked(fetch).mockClear();
  void store.dispatch(userLoggedOut({ skipRequest: true }));
  mockGiveToken({ data: 'late' });
  await after(1000);
  expect(fetch).not.toHaveBeenCalled();
});

test('what has just been switched of a game is saved as the app is left, where no timer runs', async () => {
  const { store, after } = begin();
  store.dispatch(setUnsaved({ id: 'f1', unsaved: settingsOf(() => true) }));
  store.dispatch(debouncedUpdateGameNotification('f1'));
  comeToFront(false);
  await after(0);
  expect(fetch).toHaveBeenLastCalledWith(expect.stringContaining('setupNotifications'), expect.anything());
});
