import type { GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord, GameNotificationsRecord } from '@/records/notifications';
import { createOperationType } from '@/store/createOperation';

export const getGameNotifications = createOperationType<GameNotificationsRecord, string>(
  'gameNotifications/getGameNotifications',
);
/** `shown` contains the settings at the time of the tap. */
export const toggleAllGameNotifications = createOperationType<
  GameNotificationsRecord,
  { gameId: string; areOn: boolean; shown: GameNotificationSettingsRecord }
>('gameNotifications/toggleAllGameNotifications');
export const updateGameNotifications = createOperationType<
  GameNotificationsRecord,
  { gameId: string; gameNotifications: GameNotificationSettingsRecord }
>('gameNotifications/updateGameNotifications');

export const getDefaultGameNotificationsSubscriptions = createOperationType<GameNotificationSettingsRecord>(
  'gameNotifications/getDefaultGameNotifications',
);
/** `gamesIds` lists the games that the new defaults apply to. */
export const updateDefaultGameNotificationsSubscriptions = createOperationType<
  { defaultGameNotifications: GameNotificationSettingsRecord; gamesIds: string[] },
  { notificationKeyUpdated: GameNotification; subscriptionEnabled: boolean }
>('gameNotifications/updateDefaultGameNotifications');
