// Once the user allows notifications, the browser acts like a device that can receive them, but none ever arrive.

export const canReceiveNotifications = () => 'Notification' in globalThis;
export const hasNotificationPermission = async () =>
  (await navigator.permissions.query({ name: 'notifications' })).state === 'granted';
export const requestNotificationPermission = async () =>
  canReceiveNotifications() && (await Notification.requestPermission()) === 'granted';
export const getPushToken = async () => 'browser';

export const createNotificationChannel = async (_name: string, _lightColor: string) => {};
export const showForegroundNotifications = (_isHidden: (text: string) => boolean) => {};
export const useTappedNotificationData = (): Record<string, unknown> | undefined => undefined;
/** A page can't open the browser's settings. The browser asks again unless the user has blocked notifications. */
export const openNotificationSettings = async () => {};
