import { CARD_WIDTH_TO_HEIGHT_RATIO } from './playerSizes';
import { isLargeDevice, isSmallDevice, layout, SPACING } from './sizes';

/** The market's header: a title and its tabs. The lists begin below it. */
export const MARKET_PAGE_HEADER_HEIGHT = 74;
/** Between the cards of a list. */
export const MARKET_PAGE_SEPARATOR_HEIGHT = SPACING.s;

// A card for sale. Its picture is in a column at the left; beside it are three lines.
/** The picture's, where cards stand together in a bundle. */
export const LIVE_TRANSACTION_VEXALO_CARD_WIDTH = (isLargeDevice ? 0.18 : 0.21) * layout.width;
export const LIVE_TRANSACTION_VEXALO_CARD_HEIGHT = LIVE_TRANSACTION_VEXALO_CARD_WIDTH * CARD_WIDTH_TO_HEIGHT_RATIO;
/** The prices. */
export const LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT = 51;
/** The form and the next game. */
export const LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT = 67;
export const LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT = 46;
/** What stands at the left of the lines. */
export const LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH = 90;
export const LIVE_TRANSACTION_CARD_FOOTER_HEIGHT = 40;
export const LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT = SPACING.s;
export const LIVE_TRANSACTION_PADDING = isSmallDevice ? SPACING.s : SPACING.s + 2;
/** What is kept free for a card while it loads. */
export const LIVE_TRANSACTION_CARD_HEIGHT =
  LIVE_TRANSACTION_VEXALO_CARD_HEIGHT +
  LIVE_TRANSACTION_VERTICAL_SEPARATOR_HEIGHT +
  LIVE_TRANSACTION_CARD_LAST_LINE_HEIGHT +
  2 * LIVE_TRANSACTION_PADDING;
