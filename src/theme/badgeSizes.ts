// Sizes of badges that show a player's stats.

/** Side length of a square badge, and length of the bar below a badge. */
export const SCORE_COMPONENT_LENGTH = 24;

export const SMALL_PROJECTED_SCORE_DIAMETER = 24;
export const MIDDLE_PROJECTED_SCORE_DIAMETER = 26;
export const LARGE_PROJECTED_SCORE_DIAMETER = 32;

export const SMALL_PENTAGON_SIZE = 24;
export const DEFAULT_PENTAGON_SIZE = 32;

// Size of the badge that shows a player's score in a game, or the start time before the game begins.
export const MEDIUM_CONTAINER_WIDTH = 48;
export const MEDIUM_CONTAINER_HEIGHT = 24;
export const SMALL_CONTAINER_WIDTH = 28;
export const SMALL_CONTAINER_HEIGHT = 20;

/**
 * The row of action icons on a lineup's card is half as high as this, so that the icons overlap the bottom of the card.
 */
export const DEFAULT_ACTION_ICON_SIZE = 17;
