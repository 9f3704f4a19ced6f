import { SPACING } from './sizes';

/** Space between the game cards in a list. */
export const GAMEWEEK_SEPARATOR_SPACE = 12;

/** Row with both teams and the score or start time of a basketball or baseball game. */
export const GAME_SCORE_HEIGHT = 56;

// Tile for one of the user's players in a game.
export const PLAYER_IN_GAME_WIDTH = 56;
export const SMALL_PLAYER_IN_GAME_WIDTH = 32;
export const PLAYER_IN_GAME_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_IN_GAME_FULL_WIDTH = PLAYER_IN_GAME_WIDTH + PLAYER_IN_GAME_SEPARATOR_WIDTH;
/** Rows with more players than this scroll horizontally. */
export const MAX_PLAYERS_WITHOUT_CAROUSEL = 5;
/** Height of the title above each day's games. */
export const GAMES_TITLE_HEIGHT = 40;
