import type { GameNotificationSettingsRecord } from '@/records/notifications';
import type { Asker } from '../core/route';

/** What accounts have marked among games and lineups. */

export const pinnedGames = ({ saved }: Asker) => saved('pinnedGames', () => new Set<string>());

/** By game id. */
export const gameNotifications = ({ saved }: Asker) =>
  saved('gameNotifications', () => new Map<string, GameNotificationSettingsRecord>());

export const isNotified = (call: Asker, gameId: string) =>
  Object.values(gameNotifications(call).get(gameId) ?? {}).includes(true);

/** By the id of a lineup, or of a place in a month-long league: whether the manager leaves it out of his results. */
export const hiddenLineups = ({ saved }: Asker) => saved('hiddenLineups', () => new Map<string, boolean>());
