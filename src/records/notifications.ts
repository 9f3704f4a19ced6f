import type { GameNotification } from '@/constants/notifications';

/** What is on, by kind: of one game, or by default. The API reads and answers it like this. */
export type GameNotificationSettingsRecord = Record<GameNotification, boolean>;

/** What is known of a football game's notifications. */
export interface GameNotificationsRecord {
  /** The game's. */
  id: string;
  /** Whether any is on, as lists of games say. Missing until one has. */
  notified?: boolean;
  /** As the server has them. Missing until they are asked for. */
  gameNotifications?: GameNotificationSettingsRecord;
  /** What the manager has changed them to, until the server has it. */
  unsaved?: GameNotificationSettingsRecord;
}
