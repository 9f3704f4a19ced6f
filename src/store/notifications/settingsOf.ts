import { GAME_NOTIFICATIONS, type GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord } from '@/records/notifications';

/** All kinds, each with what `isOn` says of it; what is unknown is off. */
export const settingsOf = (isOn: (name: GameNotification) => boolean | undefined) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, !!isOn(name)])) as GameNotificationSettingsRecord;
