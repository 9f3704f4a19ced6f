import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { Call } from './feature';

/** What accounts have saved, where answers of several route files show it. */

type Saved = Pick<Call, 'saved'>;

export const pinnedGames = ({ saved }: Saved) => saved('pinnedGames', () => new Set<string>());

/** By game id. */
export const gameNotifications = ({ saved }: Saved) =>
  saved('gameNotifications', () => new Map<string, GameNotificationSettingsRecord>());

export const isNotified = (saved: Saved, gameId: string) =>
  Object.values(gameNotifications(saved).get(gameId) ?? {}).includes(true);

/** By the id of a lineup, or of a place in a month-long league: whether the manager leaves it out of his results. */
export const hiddenLineups = ({ saved }: Saved) => saved('hiddenLineups', () => new Map<string, boolean>());
