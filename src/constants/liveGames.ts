export const GameTeams = {
  away: 0,
  home: 1,
} as const;
export type GameTeams = (typeof GameTeams)[keyof typeof GameTeams];

/**
 * How often an open game is refetched, in milliseconds. Basketball games that receive live events are refetched ten
 * times less often.
 */
export const GAMES_DETAILS_AUTO_REFRESH_COOLDOWN = 60_000;
/**
 * Minimum age of a game's data before it is refetched, in milliseconds. The longer one applies to games that have
 * ended.
 */
export const GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN = 15_000;
export const GAMES_DETAILS_LONG_REFRESH_COOLDOWN = 300_000;
/** Delay before a basketball game is refetched after an event that lowers a player's stats, in milliseconds. */
export const CORRECTION_REFETCH_DELAY_MS = 5000;
/** Data fetched more than this many hours after a game's start counts as final. */
export const GAME_REFRESH_ALLOWED_TIME = 24;
