import { FULL_HANDLE_HEIGHT, HANDLE_HEIGHT, layout } from './layout';
import { BORDER_RADIUS, SPACING } from './scales';

const { height } = layout;

/** No sheet is taller. */
export const BOTTOM_SHEET_MAX_HEIGHT = Math.round(0.88 * height);
/** What a bottom modal leaves free at least. */
export const HIGH_MODAL_MARGIN_TOP = Math.round(0.2 * height);

export const FILTERS_HEADER_HEIGHT = 84;
export const FILTER_ITEM_HEIGHT = 40;
/** A row of one line. */
export const TALL_FILTER_ITEM_HEIGHT = 56;
/** A row of two lines. */
export const XL_FILTER_ITEM_HEIGHT = 72;
export const FILTERS_ROW_GAP = SPACING.s;

/** Below the header of a filter sheet. */
export const BOTTOM_SHEET_BODY_HEIGHT = BOTTOM_SHEET_MAX_HEIGHT - FILTERS_HEADER_HEIGHT;
export const BOTTOM_SHEET_HEADER_HEIGHT = FILTERS_HEADER_HEIGHT - FULL_HANDLE_HEIGHT;
export const DRAG_INDICATOR_HEIGHT = HANDLE_HEIGHT;
export const DRAG_INDICATOR_WIDTH = 44;
/** A header with its drag indicator. */
export const DRAG_INDICATOR_TOTAL_HEIGHT = BOTTOM_SHEET_HEADER_HEIGHT + FULL_HANDLE_HEIGHT;
export const BOTTOM_SHEET_FORM_ITEM_HEIGHT = 40;
export const BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT = 56;
export const BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT = 72;
export const BOTTOM_SHEET_SECTION_TITLE_HEIGHT = 56;
export const BOTTOM_SHEET_TOP_BORDER_RADIUS = BORDER_RADIUS.large;
export const BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS = BORDER_RADIUS.small;
/** How long a sheet moves, in milliseconds, before the next thing may happen. */
export const MODAL_PUSH_TRANSITION_DELAY = 250;
