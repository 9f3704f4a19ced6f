// The badges with a player's figures.

/** The side of a square badge, and the length of the bar under one. */
export const SCORE_COMPONENT_LENGTH = 24;

export const SMALL_PROJECTED_SCORE_DIAMETER = 24;
export const MIDDLE_PROJECTED_SCORE_DIAMETER = 26;
export const LARGE_PROJECTED_SCORE_DIAMETER = 32;

export const SMALL_PENTAGON_SIZE = 24;
export const DEFAULT_PENTAGON_SIZE = 32;

// The chip with what a player did in a game.
export const MEDIUM_CONTAINER_WIDTH = 48;
export const MEDIUM_CONTAINER_HEIGHT = 24;
export const SMALL_CONTAINER_WIDTH = 28;
export const SMALL_CONTAINER_HEIGHT = 20;

/** Of the icons on the cards of a lineup. The strip that carries them is half as high. */
export const DEFAULT_ACTION_ICON_SIZE = 17;
