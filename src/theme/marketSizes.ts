import { CARD_WIDTH_TO_HEIGHT_RATIO } from './playerSizes';
import { isLargeDevice, isSmallDevice, layout, SPACING } from './sizes';

/** Header of the market, with a title and tabs. Lists start below it. */
export const MARKET_PAGE_HEADER_HEIGHT = 74;
/** Space between the cards of a list. */
export const MARKET_PAGE_SEPARATOR_HEIGHT = SPACING.s;

// Card for sale. Its picture is in a column on the left, with three lines of details next to it.
/** Width of a card's picture in a bundle. */
export const LIVE_TRANSACTION_VEXALO_CARD_WIDTH = (isLargeDevice ? 0.18 : 0.21) * layout.width;
export const LIVE_TRANSACTION_VEXALO_CARD_HEIGHT = LIVE_TRANSACTION_VEXALO_CARD_WIDTH * CARD_WIDTH_TO_HEIGHT_RATIO;
/** Line with the prices. */
export const LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT = 51;
/** Line with the player's form and next game. */
export const LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT = 67;
export const LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT = 46;
/** Column to the left of the lines. */
export const LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH = 90;
export const LIVE_TRANSACTION_CARD_FOOTER_HEIGHT = 40;
export const LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT = SPACING.s;
export const LIVE_TRANSACTION_PADDING = isSmallDevice ? SPACING.s : SPACING.s + 2;
/** Height reserved for a card while it loads. */
export const LIVE_TRANSACTION_CARD_HEIGHT =
  LIVE_TRANSACTION_VEXALO_CARD_HEIGHT +
  LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT +
  LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT +
  2 * LIVE_TRANSACTION_PADDING;
