import { LARGE_STATS_COLUMN_WIDTH, STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';

// Their rows have fixed heights, so that the lists place them without measuring.
export const IMPACT_PLAYER_ITEM_SIZE = 97;
export const IMPACT_PLAYERS_RIGHT_PADDING = SPACING.s;
export const IMPACT_PLAYER_RIGHT_COLUMN_WIDTH = STATS_COLUMN_WIDTH + 2 * LARGE_STATS_COLUMN_WIDTH;
export const IMPACT_PLAYER_LEFT_COLUMN_WIDTH =
  WIDTH_WITH_PADDING - IMPACT_PLAYERS_RIGHT_PADDING - 1 - IMPACT_PLAYER_RIGHT_COLUMN_WIDTH;

export const PICK_SCORE_ITEM_SIZE = 100;
export const PICK_SCORE_WITH_AVATAR_ITEM_SIZE = 111;
/** Three columns. */
export const PICK_SCORE_RIGHT_LEGEND_WIDTH = 3 * STATS_COLUMN_WIDTH;

/** With the name of the competition above it. */
export const MATCHUP_ITEM_SIZE = 121;
export const MATCHUP_RIGHT_PADDING = SPACING.xs;
export const MATCHUP_RIGHT_COLUMN_WIDTH = 4 * STATS_COLUMN_WIDTH;
export const MATCHUP_LEFT_COLUMN_WIDTH = WIDTH_WITH_PADDING - MATCHUP_RIGHT_PADDING - 1 - MATCHUP_RIGHT_COLUMN_WIDTH;
