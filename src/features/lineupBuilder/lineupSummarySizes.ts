import { LINEUP_CARDS_VERTICAL_MARGIN } from '@/theme/lineupBuilderSizes';
import { isSmallDevice, layout, SPACING } from '@/theme/sizes';

/** Opacity of the black overlays on a locked card. */
export const LOCKED_IMAGE_OPACITY = 0.4;

// Heights of the header and footer, excluding the safe area.
export const LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT = 52;
export const LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT = 100;
/** Screen height without the header and footer. The safe area isn't subtracted yet. */
export const LINEUP_SUMMARY_CONTAINER_HEIGHT =
  layout.height - LINEUP_SUMMARY_SCREEN_HEADER_HEIGHT - LINEUP_SUMMARY_SCREEN_FOOTER_HEIGHT;
export const LINEUP_SUMMARY_VERTICAL_PADDING = LINEUP_CARDS_VERTICAL_MARGIN;

// Basketball cards up to this size have a more compact layout.
export const SMALL_LINEUP_CARD_WIDTH = 116;
export const SMALL_LINEUP_CARD_HEIGHT = 240;

// Card size in the shareable image of a football or basketball lineup.
export const SUMMARY_CARD_WIDTH = 120;
export const SUMMARY_CARD_HEIGHT = 274;
/** Width of the player pictures in the shareable image of a football or basketball lineup. */
export const CARD_WIDTH = SUMMARY_CARD_WIDTH - 2 * SPACING.s;

/** Number of gameweeks visible at once in the chart of past gameweeks. */
export const GAMEWEEKS_DISPLAYED_ON_HISTORICAL_PERFORMANCE_CHART = isSmallDevice ? 6 : 7;
