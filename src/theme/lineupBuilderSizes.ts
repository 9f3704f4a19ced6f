// Of a player row: what it says of him, in columns.
export const STATS_COLUMN_WIDTH = 47;
export const SMALL_STATS_COLUMN_WIDTH = 36;
export const LARGE_STATS_COLUMN_WIDTH = 56;

/** The dots under a carousel. */
export const CAROUSEL_INDICATOR_HEIGHT = 16;
