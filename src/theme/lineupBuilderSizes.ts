import { isShortDevice, layout, MAIN_CONTAINER_PADDING, SPACING } from './sizes';

// Of a player row: what it says of him, in columns.
export const STATS_COLUMN_WIDTH = 47;
export const SMALL_STATS_COLUMN_WIDTH = 36;
export const LARGE_STATS_COLUMN_WIDTH = 56;

/** All columns together. */
export const LINEUP_BUILDER_RIGHT_LEGEND_WIDTH = 188;
/** The player himself, left of them: both stand between three margins and a line. */
export const LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH =
  layout.width - 3 * MAIN_CONTAINER_PADDING - 1 - LINEUP_BUILDER_RIGHT_LEGEND_WIDTH;
/** The row's lower line. */
export const LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT = 36;

/** Above and below the cards of a lineup. */
export const LINEUP_CARDS_VERTICAL_MARGIN = isShortDevice ? SPACING.s : SPACING.l;

/** The dots under a carousel. */
export const CAROUSEL_INDICATOR_HEIGHT = 16;
