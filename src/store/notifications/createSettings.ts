import { GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord } from '@/records/notifications';

/** Returns all settings with the values that `isOn` returns. `undefined` counts as off. */
export const createSettings = (isOn: (name: GameNotification) => boolean | undefined) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, !!isOn(name)])) as GameNotificationSettingsRecord;
