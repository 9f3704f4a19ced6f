import { TAG_MEDIUM_HEIGHT } from '@/kit/buttons/DefaultTag';
import { SPACING } from '@/theme/sizes';

/** A line of reward tags. */
export const REWARD_CONTAINER_HEIGHT = TAG_MEDIUM_HEIGHT;
export const REWARDS_LINE_VERTICAL_PADDING = SPACING.s;
const REWARDS_LINE_HEIGHT_WITH_PADDING = REWARD_CONTAINER_HEIGHT + REWARDS_LINE_VERTICAL_PADDING;

const EMPTY_HEIGHT = 72;
/** A tile with one line of rewards, and what stands in for it while it loads. */
export const ONE_REWARD_LINE_HEIGHT = 94;
const TWO_REWARD_LINES_HEIGHT = 122;

/** The height of a tile with so many lines of rewards. One that says in a line that it has none is `raised`. */
export const calculateRewardsTileHeight = (lines: number, raised = false): number => {
  if (lines === 0) return raised ? ONE_REWARD_LINE_HEIGHT : EMPTY_HEIGHT;
  if (lines === 1) return ONE_REWARD_LINE_HEIGHT;
  return lines === 2 ? TWO_REWARD_LINES_HEIGHT : EMPTY_HEIGHT + lines * REWARDS_LINE_HEIGHT_WITH_PADDING;
};
