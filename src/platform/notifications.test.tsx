import { act, renderHook } from '@testing-library/react-native';
import { comeToFront } from '@/testing/appState';
import { useTappedNotification } from './notifications';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
jest.mock('expo-notifications', () => ({
  ...jest.requireActual<object>('expo-notifications/build/NotificationsEmitter'),
  ...jest.requireActual<object>('expo-notifications/build/useLastNotificationResponse'),
}));
const mockPhone = { tapped: null as object | null };
jest.mock('expo-notifications/build/NotificationsEmitterModule', () => ({
  default: {
    __expo_module_name__: 'ExpoNotificationsEmitter',
    addListener: () => ({ remove: () => {} }),
    emit: () => {},
    getLastNotificationResponse: () => mockPhone.tapped,
    clearLastNotificationResponse: () => {
      mockPhone.tapped = null;
    },
  },
  __esModule: true,
}));

const tap = (identifier: string) => {
  const notification = { request: { identifier, content: { data: { inAppUrl: identifier } } } };
  mockPhone.tapped = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification };
};
/** Opens the app's screens anew, in an app that has gone on. */
const open = () => renderHook(useTappedNotification).result.current;

test('whoever comes back later is not led to an old notification again, but to a newer one', () => {
  tap('game/1');
  expect(open()).toEqual({ inAppUrl: 'game/1' });
  tap('game/2');
  act(() => comeToFront(false));
  expect(open()).toEqual({ inAppUrl: 'game/2' });
  act(() => comeToFront(false));
  expect(open()).toBeUndefined();
});
