import { CARD_WIDTH_TO_HEIGHT_RATIO } from './playerSizes';
import { isSmallDevice, layout, MAIN_CONTAINER_PADDING, SPACING } from './sizes';

// Heights of a lineup in the list of results. It consists of a tile and the rewards below it.
export const LINEUP_SUMMARY_BODY_HEIGHT = 76;
export const LINEUP_SUMMARY_FOOTER_HEIGHT = 36;
export const LINEUP_SUMMARY_ITEM_HEIGHT = LINEUP_SUMMARY_BODY_HEIGHT + LINEUP_SUMMARY_FOOTER_HEIGHT;
export const LINEUP_SUMMARY_SEPARATOR_HEIGHT = SPACING.s;

// Heights of collapsed sections, which look like a stack of three tiles, two tiles or one tile.
export const LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT = 140;
export const LINEUP_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT = 125;
export const LINEUP_SUMMARY_SECTION_HEADER_SMALL_HEIGHT = 100;
export const LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_BIG_HEIGHT = 80;
export const LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT = 66;
export const LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_SMALL_HEIGHT = 52;

// Row in the list of reward levels.
export const LINEUP_REWARD_LINE_HEIGHT = 40;
export const LINEUP_REWARD_CONTAINER_HEIGHT = 22;
export const NEXT_REWARD_LINE_RANK_WIDTH = 60;

// Height of the header above a full-size lineup.
export const DETAILED_CARD_HEADER = 76;
export const SMALL_DETAILED_CARD_HEADER = 62;
// Height of the footer below a full-size lineup. It is taller if the lineup has won something or changes its division.
export const DETAILED_CARD_FOOTER = 48;
export const DETAILED_CARD_FOOTER_WITH_REWARDS = 76;
export const DETAILED_CARD_FOOTER_PROMOTION_HEIGHT = 32;
export const FOOTBALL_LINEUP_SCORE_HEIGHT = 34;
/** Width at which five cards fit side by side. */
export const CARD_WIDTH_FOR_FOOTBALL_LINEUP = Math.round((layout.width - 20 - 4 * (isSmallDevice ? 2 : 4)) / 5);
/**
 * Height of the area below each card in a basketball lineup. The upper half shows the scores, and the lower half shows
 * a game.
 */
export const BASKETBALL_LINEUP_SCORE_HEIGHT = 80;
export const BASKETBALL_LINEUP_CARD_WIDTH = CARD_WIDTH_FOR_FOOTBALL_LINEUP;
export const BASKETBALL_LINEUP_SCORE_CIRCLE_LENGTH = isSmallDevice ? 18 : 20;
/** Width at which the seven cards of a baseball lineup fit side by side. */
export const BASEBALL_LINEUP_CARD_WIDTH = Math.round((layout.width - 20 - 24) / 7);
export const BASEBALL_LINEUP_SCORE_HEIGHT = 54;

// Heights of the box that shows a competition's progress, and of its progress bar.
export const LEAGUE_PROGRESS_CONTAINER_HEIGHT = 96;
export const DIVISION_PROGRESS_CONTAINER_HEIGHT = 69;
export const PROGRESS_LINE_HEIGHT = 8;

// Sizes of a lineup that is shown without its rewards, with its five cards side by side.
const SMALL_LINEUP_CARD_GAP = isSmallDevice ? 2 : 4;
export const SMALL_LINEUP_CARD_WIDTH = Math.round(
  (layout.width - 6 * SMALL_LINEUP_CARD_GAP - 2 * MAIN_CONTAINER_PADDING) / 5,
);
export const SMALL_BASE_BASKETBALL_LINEUP_HEIGHT =
  70 + Math.round(SMALL_LINEUP_CARD_WIDTH * CARD_WIDTH_TO_HEIGHT_RATIO) + 16 + SPACING.s;
