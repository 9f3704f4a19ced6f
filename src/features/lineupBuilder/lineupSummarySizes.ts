import { LINEUP_CARDS_VERTICAL_MARGIN } from '@/theme/lineupBuilderSizes';
import { isSmallDevice, layout, SPACING } from '@/theme/sizes';

/** Of the black shade over the picture of a locked card. */
export const LOCKED_IMAGE_OPACITY = 0.4;

// Header and footer, without what the phone itself takes of the screen there.
export const LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT = 52;
export const LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT = 100;
/** Between them. */
export const LINEUP_SUMMARY_CONTAINER_HEIGHT =
  layout.height - LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT - LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT;
export const LINEUP_SUMMARY_VERTICAL_PADDING = LINEUP_CARDS_VERTICAL_MARGIN;

// Up to here the back of a card keeps to its small form.
export const SMALL_LINEUP_CARD_WIDTH = 116;
export const SMALL_LINEUP_CARD_HEIGHT = 240;

// The cards of the picture that is shared.
export const SUMMARY_CARD_WIDTH = 120;
export const SUMMARY_CARD_HEIGHT = 274;
/** The player's picture in one of them. */
export const CARD_WIDTH = SUMMARY_CARD_WIDTH - 2 * SPACING.s;

/** How many gameweeks the chart shows at once. */
export const GAMEWEEKS_DISPLAYED_ON_HISTORICAL_PERFORMANCE_CHART = isSmallDevice ? 6 : 7;
