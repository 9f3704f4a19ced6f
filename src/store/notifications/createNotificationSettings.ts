import { GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord } from '@/records/notifications';

/** Creates a complete set of notification settings. `isOn` determines each value, and `undefined` counts as off. */
export const createNotificationSettings = (isOn: (name: GameNotification) => boolean | undefined) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, !!isOn(name)])) as GameNotificationSettingsRecord;
