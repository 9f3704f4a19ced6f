import { SEARCH_BAR_CONTAINER_HEIGHT } from '@/kit/inputs/SearchBar';
import { SPACING } from '@/theme/sizes';

export const TEAM_PAGE_HEADER_HEIGHT = 36;
export const TEAM_BANNER_MIN_HEIGHT = 104;

export const PAST_GAME_TILE_HEIGHT = 110;
export const TINY_GAME_TILE_HEIGHT = 128;
/** Number of games shown side by side in a section. */
export const DISPLAYED_GAMES = 3;
export const SEARCH_BAR_FULL_HEIGHT = SEARCH_BAR_CONTAINER_HEIGHT + 2 * SPACING.m;

/** Width of the colored mark next to a rank. */
export const STANDINGS_INDICATOR_WIDTH = 4;
export const STANDINGS_LINE_HEIGHT = 20;
export const STANDINGS_COLUMN_WIDTH = 28;
export const STANDINGS_RANK_COLUMN_WIDTH = 36;
export const STANDINGS_RANK_MARGIN_RIGHT = SPACING.s;

export const ROSTER_TILE_SEPARATOR_HEIGHT = SPACING.m;
