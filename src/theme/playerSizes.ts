import { layout, BORDER_RADIUS, SPACING } from './sizes';

/** Height of a card picture divided by its width. */
export const CARD_WIDTH_TO_HEIGHT_RATIO = 1.612;
export const DYNAMIC_CARD_WIDTH_FOR_BUNDLE = Math.round(layout.width * (layout.width > 416 ? 0.178 : 0.17));
/** Width of each card in a bundle or in a small lineup. */
export const CARD_WIDTH_FOR_BUNDLE = Math.min(DYNAMIC_CARD_WIDTH_FOR_BUNDLE, 72);

export const AVATAR_WIDTH_TO_HEIGHT_RATIO = 1 / 0.7;
export const getAvatarHeight = (width: number) => width * AVATAR_WIDTH_TO_HEIGHT_RATIO;

// Diameters of round avatars, and of the player's picture inside each.
export const AVATAR_DIAMETER = 40;
export const AVATAR_PICTURE_DIAMETER = 28;
export const SMALL_AVATAR_DIAMETER = 32;
export const SMALL_PICTURE_DIAMETER = 22;
export const XS_AVATAR_DIAMETER = 20;
export const XS_PICTURE_DIAMETER = 14;
// Width of the ring around an emphasized avatar, and of the gap inside the ring.
export const AVATAR_EMPHASIS_WIDTH = 2;
export const AVATAR_EMPHASIS_SPACE = 2;

/** Size of the player's picture in the header of a stats card. */
export const BIG_AVATAR_LENGTH = 110;
export const AVATAR_TOP_PADDING = 4;
export const NEXT_GAME_HEIGHT = 25;
export const PLAYER_STATS_CARD_HEADER_HEIGHT_WITH_NEXT_GAME = 114;

export const PLAYER_COMPACT_CARD_HEIGHT = 202;
export const PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT = SPACING.m;

// Size of the small pill that shows a player's score, and of its skeleton.
export const SCORE_ELLIPSE_SMALL_CONTAINER_HEIGHT = 20;
export const SCORE_ELLIPSE_SMALL_CONTAINER_WIDTH = 28;

/** Height of a player's tile in the results of the player finder and in lists of similar players. */
export const PLAYER_FINDER_TILE_HEIGHT = 286;

/** Border radius of the cards on the player page. */
export const PLAYER_STATS_CARD_BORDER_RADIUS = BORDER_RADIUS.large;
/** Space below a section title. */
export const PLAYER_TAB_VERTICAL_SPACE = 10;

/** Size of the total score on a small card. The lower half of the score extends below the card. */
export const BEST_SCORE_SIZE = 28;
