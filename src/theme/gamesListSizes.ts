import { SPACING } from './sizes';

/** Between cards. */
export const GAMEWEEK_SEPARATOR_SPACE = 12;

/** The two teams with the score or the time. */
export const GAME_SCORE_HEIGHT = 56;

// One of the manager's players in a game's strip of them.
export const PLAYER_IN_GAME_WIDTH = 56;
export const SMALL_PLAYER_IN_GAME_WIDTH = 32;
export const PLAYER_IN_GAME_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_IN_GAME_FULL_WIDTH = PLAYER_IN_GAME_WIDTH + PLAYER_IN_GAME_SEPARATOR_WIDTH;
/** A strip with more players scrolls. */
export const MAX_PLAYERS_WITHOUT_CAROUSEL = 5;
/** Of what stands above the games of a day. */
export const GAMES_TITLE_HEIGHT = 40;
