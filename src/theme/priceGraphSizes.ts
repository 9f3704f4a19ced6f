import { isIos } from '@/platform/operatingSystem';
import { SELECTABLE_BOX_HEIGHT } from './buttonSizes';
import { layout, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING } from './layout';
import { SPACING } from './scales';

// The window is measured upright: lying down, its width is the height, and the other way round.

export const PRICE_GRAPH_SCREEN_HEADER_HEIGHT = 40;
export const PRICE_GRAPH_VERTICAL_SCREEN_HEADER_HEIGHT = 40;
const PRICE_GRAPH_LEGEND_HEIGHT = 48;

export const LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH = 170;
export const LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT = layout.width - PRICE_GRAPH_SCREEN_HEADER_HEIGHT;
export const LANDSCAPE_PRICE_GRAPH_SCATTER_HEIGHT =
  layout.safeAreaWidth -
  PRICE_GRAPH_SCREEN_HEADER_HEIGHT -
  SELECTABLE_BOX_HEIGHT -
  PRICE_GRAPH_LEGEND_HEIGHT -
  SPACING.s;
export const LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH =
  (isIos ? layout.safeAreaHeight : layout.height) - LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH - SPACING.xl;

export const PORTRAIT_PRICE_GRAPH_SCATTER_HEIGHT = 250;
export const PORTRAIT_PRICE_GRAPH_SCATTER_WIDTH = layout.width - 3 * MAIN_CONTAINER_PADDING;
export const PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH = WIDTH_WITH_PADDING - 2 * SPACING.m;
export const PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT = 198;
export const PORTRAIT_PRICE_GRAPH_ITEM_SEPARATOR_WIDTH = SPACING.m;
/** Before the first card and after the last: a selected card lies in the middle. */
export const PORTRAIT_PRICE_GRAPH_LATERAL_MARGIN = SPACING.m + MAIN_CONTAINER_PADDING;

export const CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_LANDSCAPE = 80;
export const CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_PORTRAIT = 75;
