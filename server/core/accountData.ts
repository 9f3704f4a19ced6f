import type { Call } from './feature';

/** What accounts have saved, where answers of several route files show it. */

type Saved = Pick<Call, 'saved'>;

export const pinnedGames = ({ saved }: Saved) => saved('pinnedGames', () => new Set<string>());

/** By game id: which of its notifications are on. */
export const gameNotifications = ({ saved }: Saved) =>
  saved('gameNotifications', () => new Map<string, Record<string, boolean>>());

export const isNotified = (saved: Saved, gameId: string) =>
  Object.values(gameNotifications(saved).get(gameId) ?? {}).includes(true);
