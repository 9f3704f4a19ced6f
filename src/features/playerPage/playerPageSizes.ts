import { PLAYER_FINDER_TILE_HEIGHT } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

// Heights of elements on a player's page. Some are also used for their loading placeholders.

export const PLAYER_STATS_PAGE_HEADER_HEIGHT = 36;

export const SIMILAR_PLAYER_CARD_HEIGHT = PLAYER_FINDER_TILE_HEIGHT;
export const SIMILAR_PLAYER_CARD_SEPARATOR_HEIGHT = SPACING.s;

/** Height of the score graph with its padding. */
export const VX5_SCORE_CONTAINER_HEIGHT = 274;
export const VX5_SCORE_GRAPH_HEIGHT = VX5_SCORE_CONTAINER_HEIGHT - 2 * SPACING.m;
