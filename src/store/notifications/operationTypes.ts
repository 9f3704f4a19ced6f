import type { GameNotification } from '@/constants/notifications';
import type { GameNotificationSettingsRecord, GameNotificationsRecord } from '@/records/notifications';
import { operationType } from '@/store/operation';

export const getGameNotifications = operationType<GameNotificationsRecord, string>(
  'gameNotifications/getGameNotifications',
);
/** `shown` is what was on at the press. */
export const toggleAllGameNotifications = operationType<
  GameNotificationsRecord,
  { gameId: string; areOn: boolean; shown: GameNotificationSettingsRecord }
>('gameNotifications/toggleAllGameNotifications');
export const updateGameNotifications = operationType<
  GameNotificationsRecord,
  { gameId: string; gameNotifications: GameNotificationSettingsRecord }
>('gameNotifications/updateGameNotifications');

export const getDefaultGameNotificationsSubscriptions = operationType<GameNotificationSettingsRecord>(
  'gameNotifications/getDefaultGameNotifications',
);
/** `gamesIds` are the games that take the new defaults. */
export const updateDefaultGameNotificationsSubscriptions = operationType<
  { defaultGameNotifications: GameNotificationSettingsRecord; gamesIds: string[] },
  { notificationKeyUpdated: GameNotification; subscriptionEnabled: boolean }
>('gameNotifications/updateDefaultGameNotifications');
