/** A tile with one line of rewards, and what stands in for it while it loads. */
export const ONE_REWARD_LINE_HEIGHT = 94;
const TWO_REWARD_LINES_HEIGHT = 122;

/** The height of a tile with so many lines of rewards; one without any says so in a line. */
export const calculateRewardsTileHeight = (lines: number) =>
  lines < 2 ? ONE_REWARD_LINE_HEIGHT : TWO_REWARD_LINES_HEIGHT;
