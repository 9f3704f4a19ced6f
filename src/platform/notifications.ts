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

/** Simulators get no notifications. */
export const isRealPhone = () => isDevice;

// By the status: Android also says `granted` once the manager has switched the app's notifications off.
export const areNotificationsGranted = async () => (await getPermissionsAsync()).status === 'granted';
/** The phone asks the manager once, and from then on answers for him. */
export const askForNotifications = async () => (await requestPermissionsAsync()).status === 'granted';

/** By which the push service finds this phone. It may change, and can't be had without a network. */
export const getPushToken = async () => (await getExpoPushTokenAsync({ projectId: config.pushProjectId })).data;

/**
 * Lets the manager silence one kind of notifications on Android, which asks him for the permission only once there is a
 * channel. Other phones have none.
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

/** Shows, without a sound, what arrives while the app is open, unless `isHidden` says otherwise of its text. */
export const presentNotifications = (isHidden: (text: string) => boolean) =>
  setNotificationHandler({
    handleNotification: async ({ request }) => {
      const isShown = !isHidden(request.content.body ?? '');
      return { shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: false, shouldSetBadge: false };
    },
  });

/** What the notification carries that was tapped last; also when that has started the app. Leaving the app forgets it. */
export const useTappedNotification = (): Record<string, unknown> | undefined => {
  const response = useLastNotificationResponse();
  // A phone may close the app's screens, but not the app: they would find it again at the next opening. A newer one, whose
  // tap has led away from here, is still to be told.
  useEffect(() => {
    if (!response) return undefined;
    const idOf = (of: typeof response | null) => of?.notification.request.identifier;
    return onAppStateChange(() => {
      if (!isAppActive() && idOf(getLastNotificationResponse()) === idOf(response)) clearLastNotificationResponse();
    });
  }, [response]);
  return response?.actionIdentifier === DEFAULT_ACTION_IDENTIFIER
    ? response.notification.request.content.data
    : undefined;
};

/** The phone's own page on which the manager allows them. */
export const openNotificationSettings = () => Linking.openSettings();
