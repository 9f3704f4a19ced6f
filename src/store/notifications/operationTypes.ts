import type { GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord, GameNotificationsRecord } from '@/records/notifications';
import { createOperationType } from '@/store/createOperation';

export const getGameNotifications = createOperationType<GameNotificationsRecord, string>(
  'gameNotifications/getGameNotifications',
);
/** Turns all of a game's notifications on or off. `shown` contains the settings displayed when the user tapped. */
export const toggleAllGameNotifications = createOperationType<
  GameNotificationsRecord,
  { gameId: string; shouldEnable: boolean; shown: GameNotificationSettingsRecord }
>('gameNotifications/toggleAllGameNotifications');
export const updateGameNotifications = createOperationType<
  GameNotificationsRecord,
  { gameId: string; gameNotifications: GameNotificationSettingsRecord }
>('gameNotifications/updateGameNotifications');

export const getDefaultGameNotificationsSubscriptions = createOperationType<GameNotificationSettingsRecord>(
  'gameNotifications/getDefaultGameNotifications',
);
/** Changes one of the default settings. `gamesIds` lists the games that the new defaults apply to. */
export const updateDefaultGameNotificationsSubscriptions = createOperationType<
  { defaultGameNotifications: GameNotificationSettingsRecord; gamesIds: string[] },
  { notificationKeyUpdated: GameNotification; subscriptionEnabled: boolean }
>('gameNotifications/updateDefaultGameNotifications');
