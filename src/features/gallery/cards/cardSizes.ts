import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

// Sizes of the player cards in a list, which all have the same height.
const PICTURE_HEIGHT = 110;
export const MEDIUM_PLAYER_CARD_PICTURE_WIDTH = Math.round(PICTURE_HEIGHT / CARD_WIDTH_TO_HEIGHT_RATIO);
export const MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT = 46;
export const MEDIUM_PLAYER_CARD_PADDING = SPACING.s;
export const MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT = SPACING.s;
export const MEDIUM_PLAYER_CARD_HEIGHT =
  PICTURE_HEIGHT + SPACING.s + MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT + 2 * MEDIUM_PLAYER_CARD_PADDING;
