import { windowMetrics } from '@/platform/windowMetrics';
import { BORDER_RADIUS, SPACING } from './scales';

// Measured once, when the app starts: nearly every screen stays upright.
const { width, height, insets } = windowMetrics;
export const layout = {
  width,
  height,
  topInset: insets.top,
  bottomInset: insets.bottom,
  safeAreaHeight: height - insets.top - insets.bottom,
  safeAreaWidth: width - insets.left - insets.right,
};

export const isVerySmallDevice = width < 360;
export const isSmallDeviceStrict = width < 375;
export const isSmallDevice = width <= 375;
export const isLargeDevice = width > 400;
export const isShortDevice = height <= 736;

/** Left and right of every screen. */
export const MAIN_CONTAINER_PADDING = isVerySmallDevice ? 8 : isSmallDevice ? 12 : 16;
export const WIDTH_WITH_PADDING = width - 2 * MAIN_CONTAINER_PADDING;
export const WIDTH_WITH_DOUBLE_PADDING = width - 4 * MAIN_CONTAINER_PADDING;

export const GLOBAL_VERTICAL_LIST_ITEMS_SEPARATOR_SPACE = 8;
/** Between sections. */
export const GLOBAL_VERTICAL_SEPARATOR_SPACE = 16;
export const EMPTY_STATE_MARGIN_TOP = 50;
export const ICONS_LINE_HEIGHT = 40;
export const LIST_CONTAINER_BORDER_RADIUS = BORDER_RADIUS.large;

/** A screen's header, below the top inset. */
export const HEADER_HEIGHT_WITHOUT_TOP_INSET = 70;
export const HEADER_TABS_HORIZONTAL_SEPARATOR_SPACE = 24;

/** The screen below a modal shows through this gap. */
export const MODAL_BORDER_TOP = 0.08 * height;
/** How far down a swipe may start and still close a modal. */
export const MODAL_GESTURE_RESPONSE_DISTANCE = 60 + MODAL_BORDER_TOP;
/** With its drag indicator. */
export const MODAL_HEADER_HEIGHT = 60;
/** Laid over the modal's content. */
export const REDUCED_MODAL_HEADER_HEIGHT = 52;
export const BARE_MODAL_HEADER_HEIGHT = 40;

export const BOTTOM_SHEET_MARGIN_TOP = SPACING.l;
export const HANDLE_HEIGHT = 4;
export const FULL_HANDLE_HEIGHT = HANDLE_HEIGHT + BOTTOM_SHEET_MARGIN_TOP;

// A graphic header shows a large card or player below its top bar.
export const GRAPHIC_HEADER_TOP_BAR_HEIGHT = 84;
export const GRAPHIC_HEADER_CONTAINER_HEIGHT = 156;
export const MEDIUM_GRAPHIC_HEADER_CONTAINER_HEIGHT = 203;
export const LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT = 243;
export const FULL_GRAPHIC_HEADER_HEIGHT = GRAPHIC_HEADER_TOP_BAR_HEIGHT + GRAPHIC_HEADER_CONTAINER_HEIGHT;
export const FULL_MEDIUM_GRAPHIC_HEADER_HEIGHT = GRAPHIC_HEADER_TOP_BAR_HEIGHT + MEDIUM_GRAPHIC_HEADER_CONTAINER_HEIGHT;
export const FULL_LARGE_GRAPHIC_HEADER_HEIGHT = GRAPHIC_HEADER_TOP_BAR_HEIGHT + LARGE_GRAPHIC_HEADER_CONTAINER_HEIGHT;

export const SCATTER_POINT_SIZE = 4;
export const SCATTER_POINT_BORDER_WIDTH = 1;
