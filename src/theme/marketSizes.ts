import { CARD_WIDTH_TO_HEIGHT_RATIO } from './playerSizes';
import { isLargeDevice, isSmallDevice, layout, SPACING } from './sizes';

/** Height of the market's header, which contains a title and tabs. Lists start below it. */
export const MARKET_PAGE_HEADER_HEIGHT = 74;
/** Space between the cards in a list. */
export const MARKET_PAGE_SEPARATOR_HEIGHT = SPACING.s;

// Sizes of the tile for a card that is for sale or owned by the user. The card's picture is in a column on the left,
// next to three lines of details.
/** Width of the left column for a card in a bundle. */
export const LIVE_TRANSACTION_VEXALO_CARD_WIDTH = (isLargeDevice ? 0.18 : 0.21) * layout.width;
export const LIVE_TRANSACTION_VEXALO_CARD_HEIGHT = LIVE_TRANSACTION_VEXALO_CARD_WIDTH * CARD_WIDTH_TO_HEIGHT_RATIO;
/** Height of the line with the prices. */
export const LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT = 51;
/** Height of the line with the player's form and next game. */
export const LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT = 67;
export const LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT = 46;
/** Width of the left column, which contains the card's picture. */
export const LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH = 90;
export const LIVE_TRANSACTION_CARD_FOOTER_HEIGHT = 40;
export const LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT = SPACING.s;
export const LIVE_TRANSACTION_PADDING = isSmallDevice ? SPACING.s : SPACING.s + 2;
/** Height of the skeleton that is shown while a card loads. */
export const LIVE_TRANSACTION_CARD_HEIGHT =
  LIVE_TRANSACTION_VEXALO_CARD_HEIGHT +
  LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT +
  LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT +
  2 * LIVE_TRANSACTION_PADDING;
