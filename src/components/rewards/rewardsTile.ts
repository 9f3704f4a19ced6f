import { TAG_MEDIUM_HEIGHT } from '@/kit/buttons/DefaultTag';
import { SPACING } from '@/theme/sizes';

/** The height of one line of rewards. */
export const REWARD_CONTAINER_HEIGHT = TAG_MEDIUM_HEIGHT;
export const REWARDS_LINE_VERTICAL_PADDING = SPACING.s;
const REWARDS_LINE_HEIGHT_WITH_PADDING = REWARD_CONTAINER_HEIGHT + REWARDS_LINE_VERTICAL_PADDING;

const EMPTY_TILE_HEIGHT = 72;
/** The height of a tile with one line of rewards. */
export const ONE_REWARD_LINE_HEIGHT = 94;
const TWO_REWARD_LINES_HEIGHT = 122;

/**
 * Returns the height of a rewards tile with the given number of lines. If there are none, `hasMessage` adds space for a
 * message.
 */
export const calculateRewardsTileHeight = (lineCount: number, hasMessage = false): number => {
  if (lineCount === 0) return hasMessage ? ONE_REWARD_LINE_HEIGHT : EMPTY_TILE_HEIGHT;
  if (lineCount === 1) return ONE_REWARD_LINE_HEIGHT;
  return lineCount === 2 ? TWO_REWARD_LINES_HEIGHT : EMPTY_TILE_HEIGHT + lineCount * REWARDS_LINE_HEIGHT_WITH_PADDING;
};
