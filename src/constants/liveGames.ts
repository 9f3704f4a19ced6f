/** The two sides of a game. */
export const GameTeams = {
  away: 0,
  home: 1,
} as const;
export type GameTeams = (typeof GameTeams)[keyof typeof GameTeams];

/** How often an open game is asked for, in milliseconds; basketball ten times less, since its plays come by themselves. */
export const GAMES_DETAILS_AUTO_REFRESH_COOLDOWN = 60_000;
/** How old a game must be to be asked for again, and how old one that has just ended. */
export const GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN = 15_000;
export const GAMES_DETAILS_LONG_REFRESH_COOLDOWN = 300_000;
/** How long after the last event that seems to take points back a game is asked for. */
export const CORRECTION_DELAY = 5000;
/** For so many hours after its start a game may still change. */
export const GAME_REFRESH_ALLOWED_TIME = 24;
