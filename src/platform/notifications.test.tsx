import { act, renderHook } from '@testing-library/react-native';
import { setAppActive } from '@/testing/appState';
import { useTappedNotificationData } from './notifications';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
jest.mock('expo-notifications', () => ({
  ...jest.requireActual<object>('expo-notifications/build/NotificationsEmitter'),
  ...jest.requireActual<object>('expo-notifications/build/useLastNotificationResponse'),
}));
const mockDevice = { tapped: null as object | null };
jest.mock('expo-notifications/build/NotificationsEmitterModule', () => ({
  default: {
    __expo_module_name__: 'ExpoNotificationsEmitter',
    addListener: () => ({ remove: () => {} }),
    emit: () => {},
    getLastNotificationResponse: () => mockDevice.tapped,
    clearLastNotificationResponse: () => {
      mockDevice.tapped = null;
    },
  },
  __esModule: true,
}));

const tapNotification = (identifier: string) => {
  const notification = { request: { identifier, content: { data: { inAppUrl: identifier } } } };
  mockDevice.tapped = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification };
};
/** Mounts the app's screens again in the same process, and returns the data of the notification that they open. */
const remountScreens = () => renderHook(useTappedNotificationData).result.current;

test('remounted screens open a newer notification, but not the same one again', () => {
  tapNotification('game/1');
  expect(remountScreens()).toEqual({ inAppUrl: 'game/1' });
  tapNotification('game/2');
  act(() => setAppActive(false));
  expect(remountScreens()).toEqual({ inAppUrl: 'game/2' });
  act(() => setAppActive(false));
  expect(remountScreens()).toBeUndefined();
});
