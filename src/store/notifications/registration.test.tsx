import { createStore } from '@/store/store';
import { registerUnasked } from './operations';

let mockGiveToken = (_token: { data: string }) => {};
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  getPermissionsAsync: async () => ({ status: 'granted' }),
  getExpoPushTokenAsync: () => new Promise((give) => (mockGiveToken = give)), // an iPhone without a network
}));

test('a phone that gets no token is not for ever about to be registered; a late one counts', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('true'));
  const store = createStore();
  const after = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    const { isRegistering, haveFailed, token } = store.getState().notifications;
    return [isRegistering, haveFailed.registration, token];
  };
  void store.dispatch(registerUnasked('#F55205'));
  expect(await after(1000)).toEqual([true, false, '']);
  expect(await after(15_000)).toEqual([false, true, '']);
  mockGiveToken({ data: 'late' });
  expect(await after(1000)).toEqual([false, false, 'late']);
});
