import { isShortDevice, layout, MAIN_CONTAINER_PADDING, SPACING } from './sizes';

// Widths of the stats columns in player lists.
export const STATS_COLUMN_WIDTH = 47;
export const SMALL_STATS_COLUMN_WIDTH = 36;
export const LARGE_STATS_COLUMN_WIDTH = 56;

/** Width reserved for the stats columns. */
export const LINEUP_BUILDER_RIGHT_LEGEND_WIDTH = 188;
/** Width that remains for the player next to the stats columns. */
export const LINEUP_BUILDER_SELECTION_LEFT_COLUMN_WIDTH =
  layout.width - 3 * MAIN_CONTAINER_PADDING - 1 - LINEUP_BUILDER_RIGHT_LEGEND_WIDTH;
/** Height of the row with additional stats, below the player and the stats columns. */
export const LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT = 36;

/** Space above and below the cards of a lineup. */
export const LINEUP_CARDS_VERTICAL_MARGIN = isShortDevice ? SPACING.s : SPACING.l;

/** Height of the pagination dots below a carousel. */
export const CAROUSEL_INDICATOR_HEIGHT = 16;
