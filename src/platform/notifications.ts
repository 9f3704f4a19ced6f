import { isDevice } from 'expo-device';
import {
  AndroidImportance,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  useLastNotificationResponse,
} from 'expo-notifications';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { isAppActive, onAppStateChange } from './appState';
import { config } from './config';

/** Whether the app runs on a real device. Simulators may not receive push notifications. */
export const canReceiveNotifications = () => isDevice;

// Checks `status`, because on Android `granted` remains `true` after the user has turned off the app's notifications.
export const hasNotificationPermission = async () => (await getPermissionsAsync()).status === 'granted';
/**
 * Asks the user to allow notifications. Once they have decided, the system may return that decision without asking
 * again.
 */
export const requestNotificationPermission = async () => (await requestPermissionsAsync()).status === 'granted';

/** Whether this is a development build for the local API, which sends no notifications and accepts any token. */
const usesLocalApi = !!process.env.EXPO_PUBLIC_API_PORT && !process.env.EXPO_PUBLIC_API_URL;

/**
 * Returns the token that identifies the device to the push service. It may change, and can't be fetched without a
 * network connection.
 */
export const getPushToken = async () =>
  usesLocalApi ? 'phone' : (await getExpoPushTokenAsync({ projectId: config.pushProjectId })).data;

/**
 * Creates an Android notification channel, which the user can mute separately. Android doesn't ask for permission until
 * a channel exists. Other platforms have no channels.
 */
export const createNotificationChannel = async (name: string, lightColor: string) => {
  await setNotificationChannelAsync(name, {
    name,
    description: '',
    importance: AndroidImportance.MAX,
    enableLights: true,
    lightColor,
    enableVibrate: true,
    vibrationPattern: [0, 250, 250, 250],
    bypassDnd: false,
  });
};

/**
 * Makes notifications appear while the app is open, but without a sound. `isHidden` receives the text of a notification
 * and returns whether to hide it.
 */
export const showForegroundNotifications = (isHidden: (text: string) => boolean) =>
  setNotificationHandler({
    handleNotification: async ({ request }) => {
      const isShown = !isHidden(request.content.body ?? '');
      return { shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: false, shouldSetBadge: false };
    },
  });

/**
 * Returns the data of the last tapped notification, even if the tap started the app. Becomes `undefined` when the user
 * leaves the app.
 */
export const useTappedNotificationData = (): Record<string, unknown> | undefined => {
  const response = useLastNotificationResponse();
  // The system may destroy the app's screens but keep the process alive. New screens would then handle the same
  // notification again, so it is cleared when the user leaves the app. A newer notification is kept, because it hasn't
  // been handled yet.
  useEffect(() => {
    if (!response) return undefined;
    const getId = (notificationResponse: typeof response | null) =>
      notificationResponse?.notification.request.identifier;
    return onAppStateChange(() => {
      if (!isAppActive() && getId(getLastNotificationResponse()) === getId(response)) clearLastNotificationResponse();
    });
  }, [response]);
  return response?.actionIdentifier === DEFAULT_ACTION_IDENTIFIER
    ? response.notification.request.content.data
    : undefined;
};

/** Opens the system settings, where the user can allow notifications. */
export const openNotificationSettings = () => Linking.openSettings();
