// Once the user allows notifications, the browser acts like a device that can receive them, but none ever arrive.

export const canReceiveNotifications = () => 'Notification' in globalThis;
export const areNotificationsGranted = async () =>
  (await navigator.permissions.query({ name: 'notifications' })).state === 'granted';
export const requestNotificationPermission = async () =>
  canReceiveNotifications() && (await Notification.requestPermission()) === 'granted';
export const getPushToken = async () => 'browser';

export const createNotificationChannel = async (_name: string, _lightColor: string) => {};
export const presentNotifications = (_isHidden: (text: string) => boolean) => {};
export const useTappedNotification = (): Record<string, unknown> | undefined => undefined;
/** A page can't open the browser's settings. The browser asks again unless the user has blocked notifications. */
export const openNotificationSettings = async () => {};
