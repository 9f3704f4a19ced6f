// A browser plays a phone with notifications once it allows them for the page, though none ever arrives.

export const isRealPhone = () => 'Notification' in globalThis;
export const areNotificationsGranted = async () =>
  (await navigator.permissions.query({ name: 'notifications' })).state === 'granted';
export const askForNotifications = async () => isRealPhone() && (await Notification.requestPermission()) === 'granted';
export const getPushToken = async () => 'browser';

export const createNotificationChannel = async (_name: string, _lightColor: string) => {};
export const presentNotifications = (_isHidden: (text: string) => boolean) => {};
export const useTappedNotification = (): Record<string, unknown> | undefined => undefined;
/** A page can't open them: the browser asks again, unless it was told never to. */
export const openNotificationSettings = async () => {};
