import { SPACING } from './sizes';

/** Space between the game cards of a list. */
export const GAMEWEEK_SEPARATOR_SPACE = 12;

/** Row with both teams and the score or start time of a game. */
export const GAME_SCORE_HEIGHT = 56;

// Tile of one of the user's players in a game.
export const PLAYER_IN_GAME_WIDTH = 56;
export const SMALL_PLAYER_IN_GAME_WIDTH = 32;
export const PLAYER_IN_GAME_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_IN_GAME_FULL_WIDTH = PLAYER_IN_GAME_WIDTH + PLAYER_IN_GAME_SEPARATOR_WIDTH;
/** If there are more players, their row scrolls horizontally. */
export const MAX_PLAYERS_WITHOUT_CAROUSEL = 5;
/** Title above the games of a day. */
export const GAMES_TITLE_HEIGHT = 40;
