import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { RequestContext } from '../core/route';

/** The games that an account has pinned or turned on notifications for, and the lineups that it has hidden. */

export const pinnedGames = ({ saved }: RequestContext) => saved('pinnedGames', () => new Set<string>());

/** Notification settings by game id. */
export const gameNotifications = ({ saved }: RequestContext) =>
  saved('gameNotifications', () => new Map<string, GameNotificationSettingsRecord>());

export const hasNotifications = (context: RequestContext, gameId: string) =>
  Object.values(gameNotifications(context).get(gameId) ?? {}).includes(true);

/**
 * Whether each of the manager's results is hidden, by its id. Results are lineups and standings in month-long leagues.
 */
export const hiddenLineups = ({ saved }: RequestContext) => saved('hiddenLineups', () => new Map<string, boolean>());
