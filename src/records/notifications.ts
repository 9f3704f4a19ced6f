import type { GameNotification } from '@/constants/notifications';

/**
 * Whether each type of notification is enabled, either for one game or by default. Requests and responses use the same
 * format.
 */
export type GameNotificationSettingsRecord = Record<GameNotification, boolean>;

/** Notification settings of a football game. */
export interface GameNotificationsRecord {
  /** Game id. */
  id: string;
  /** Whether any notification is enabled. `undefined` until a response includes it. */
  notified?: boolean;
  /** Settings as saved on the server. `undefined` until they are fetched. */
  gameNotifications?: GameNotificationSettingsRecord;
  /** Settings that the user has changed but the server hasn't saved yet. */
  unsaved?: GameNotificationSettingsRecord;
}
