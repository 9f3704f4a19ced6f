import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { RequestContext } from '../core/route';

/** The games that an account has pinned or turned on notifications for, and the results that it has hidden. */

export const pinnedGames = ({ saved }: RequestContext) => saved('pinnedGames', () => new Set<string>());

/** Notification settings by game id. */
export const gameNotifications = ({ saved }: RequestContext) =>
  saved('gameNotifications', () => new Map<string, GameNotificationSettingsRecord>());

export const hasGameNotifications = (context: RequestContext, gameId: string) =>
  Object.values(gameNotifications(context).get(gameId) ?? {}).includes(true);

/**
 * Maps the ids of results to whether they are hidden. Only contains results that the user has hidden or shown again:
 * lineups and standings in month-long leagues.
 */
export const hiddenLineups = ({ saved }: RequestContext) => saved('hiddenLineups', () => new Map<string, boolean>());
