import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

// Heights of the rows and separators. The lists use them instead of measuring their rows.
export const WATCHLISTS_CARD_HEIGHT = 121;
export const WATCHLISTS_SEPARATOR_HEIGHT = SPACING.s;
export const WATCHLISTS_CARD_FULL_HEIGHT = WATCHLISTS_CARD_HEIGHT + WATCHLISTS_SEPARATOR_HEIGHT;
export const WATCHLISTS_COMMUNITY_CARD_HEIGHT = 72;
export const WATCHLISTS_COMMUNITY_CARD_SEPARATOR_HEIGHT = 1;
export const WATCHLISTS_COMMUNITY_CARD_FULL_HEIGHT =
  WATCHLISTS_COMMUNITY_CARD_HEIGHT + WATCHLISTS_COMMUNITY_CARD_SEPARATOR_HEIGHT;
/** Width of the community table's first column, which shows the name, owner and dates. */
export const COMMUNITY_WATCHLIST_FIRST_COLUMN_WIDTH = Math.round(layout.width * 0.55);
export const WATCHLISTS_SMALL_CARD_HEIGHT = 67;

/** Chart width that lets three charts fit side by side. */
export const WATCHLIST_PIE_CHART_WIDTH = (layout.width - MAIN_CONTAINER_PADDING - 40) / 3;
