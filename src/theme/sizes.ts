import { isIos } from '@/platform/operatingSystem';
import { windowMetrics } from '@/platform/windowMetrics';
import { colors } from './colors';

export const SPACING = { xxxs: 2, xxs: 4, xs: 6, s: 8, m: 12, l: 16, xl: 24, xxl: 28, xxxl: 36 } as const;

export const BORDER_RADIUS = {
  xxxs: 2,
  'extra-small': 4,
  xs: 6,
  small: 8,
  medium: 12,
  large: 16,
  xxl: 24,
  xxxl: 32,
  halfCircle: 50,
  /** Fully rounds elements that are up to 360 points wide. */
  fullCircle: 180,
} as const;

/** Opacity of a touchable while it is pressed, by default `middle`. */
export const ACTIVE_OPACITIES = { absent: 1, light: 0.8, middle: 0.5, strong: 0.2 } as const;
export const DISABLED_OPACITY = 0.4;

export const BLUR_INTENSITY = { veryLight: isIos ? 15 : 5, light: isIos ? 25 : 15, middle: 50, strong: 75 };

const createShadow = (elevation: number, offset: number, shadowOpacity: number, shadowRadius: number) => ({
  elevation,
  shadowColor: colors.black,
  shadowOffset: { width: offset, height: offset },
  shadowOpacity,
  shadowRadius,
});

/** Shadow styles, to be spread into a component's style. */
export const ELEVATIONS = {
  xs: createShadow(2, 1, 0.8, 5),
  small: createShadow(2, 1, 0.1, 3),
  medium: createShadow(7, 2, 0.3, 10),
  none: { elevation: 0, shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, shadowRadius: 0 },
};
export const TEXT_ELEVATIONS = {
  small: { textShadowColor: 'rgba(0, 0, 0, 0.30)', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
};

// Touch areas of small controls.
/** Minimum size of a touch target, in points. */
export const MIN_TOUCH_TARGET = 44;
type Side = 'left' | 'right' | 'top' | 'bottom';
/**
 * Returns the hit slop that extends a small button to the minimum touch target. Sides in `closedSides` get none,
 * because they are next to another control or the edge of a container. The opposite side then gets all of it.
 */
export const getHitSlop = (length: number, closedSides: Side[] = []) => {
  const missingLength = Math.max(0, MIN_TOUCH_TARGET - length);
  const getSlop = (side: Side, opposite: Side) =>
    closedSides.includes(side) ? 0 : closedSides.includes(opposite) ? missingLength : missingLength / 2;
  return {
    left: getSlop('left', 'right'),
    right: getSlop('right', 'left'),
    top: getSlop('top', 'bottom'),
    bottom: getSlop('bottom', 'top'),
  };
};
export type ClosedSides = Side[];
/** Returns the hit slop for a button that is wide enough but not high enough. */
export const getVerticalHitSlop = (height: number) => getHitSlop(height, ['left', 'right']);
export const HIT_SLOP_PLUS_TEN = { top: 10, bottom: 10, left: 10, right: 10 };
export const HIT_SLOP_PLUS_TWENTY = { top: 20, bottom: 20, left: 20, right: 20 };

// Size of the window in points. Measured once when the app starts, because nearly all screens stay in portrait.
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

/** Left and right padding of screens. */
export const MAIN_CONTAINER_PADDING = isVerySmallDevice ? 8 : isSmallDevice ? 12 : 16;
export const WIDTH_WITH_PADDING = width - 2 * MAIN_CONTAINER_PADDING;
export const WIDTH_WITH_DOUBLE_PADDING = width - 4 * MAIN_CONTAINER_PADDING;

/** Space between sections. */
export const GLOBAL_VERTICAL_SEPARATOR_SPACE = 16;
export const EMPTY_STATE_MARGIN_TOP = 50;
export const ICONS_LINE_HEIGHT = 40;
export const LIST_CONTAINER_BORDER_RADIUS = BORDER_RADIUS.large;

export const HEADER_HEIGHT_WITHOUT_TOP_INSET = 70;

/** Gap above a modal through which the screen below is visible. */
export const MODAL_BORDER_TOP = 0.08 * height;
/** Distance from the top of the screen within which a swipe can start to close a modal. */
export const MODAL_GESTURE_RESPONSE_DISTANCE = 60 + MODAL_BORDER_TOP;
/** Height of a modal's header, including the drag indicator. */
export const MODAL_HEADER_HEIGHT = 60;
export const REDUCED_MODAL_HEADER_HEIGHT = 52;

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

export const DEFAULT_ICON_WIDTH = 24;
export const SMALL_ICON_WIDTH = 16;

export const BUTTON_HEIGHT = 40;
export const SMALL_BUTTON_HEIGHT = 32;
export const XS_BUTTON_HEIGHT = 24;
/** Width of an icon inside a button. */
export const SMALL_BUTTON_ICON_WIDTH = 18;
export const ICON_BUTTON_LENGTH = 40;
export const SMALL_ICON_BUTTON_LENGTH = 32;
export const SELECTABLE_BOX_HEIGHT = isVerySmallDevice ? 34 : 40;

export const ANDROID_DISABLED_OPACITY = 0.6;
export const IOS_DISABLED_OPACITY = 0.4;
export const DISABLED_BUTTON_OPACITY = isIos ? IOS_DISABLED_OPACITY : ANDROID_DISABLED_OPACITY;

/** Space that a list leaves at its end for a floating button. */
export const FLOATING_BUTTON_TOTAL_HEIGHT = 2 * SPACING.l + BUTTON_HEIGHT;

export const BOTTOM_SHEET_MAX_HEIGHT = Math.round(0.88 * height);

export const FILTERS_HEADER_HEIGHT = 84;
/** Height of a filter with one line of text. */
export const TALL_FILTER_ITEM_HEIGHT = 56;
/** Height of a filter with two lines of text. */
export const XL_FILTER_ITEM_HEIGHT = 72;
export const FILTERS_ROW_GAP = SPACING.s;

/** Height of the area below a bottom sheet's header if the sheet has its maximum height. */
export const BOTTOM_SHEET_BODY_HEIGHT = BOTTOM_SHEET_MAX_HEIGHT - FILTERS_HEADER_HEIGHT;
export const BOTTOM_SHEET_HEADER_HEIGHT = FILTERS_HEADER_HEIGHT - FULL_HANDLE_HEIGHT;
export const DRAG_INDICATOR_HEIGHT = HANDLE_HEIGHT;
export const DRAG_INDICATOR_WIDTH = 44;
/** Height of a bottom sheet's header, including the drag indicator. */
export const DRAG_INDICATOR_TOTAL_HEIGHT = BOTTOM_SHEET_HEADER_HEIGHT + FULL_HANDLE_HEIGHT;
export const BOTTOM_SHEET_FORM_ITEM_HEIGHT = 40;
export const BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT = 56;
export const BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT = 72;
export const BOTTOM_SHEET_SECTION_TITLE_HEIGHT = 56;
export const BOTTOM_SHEET_TOP_BORDER_RADIUS = BORDER_RADIUS.large;
export const BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS = BORDER_RADIUS.small;
/**
 * Duration, in milliseconds, of the slide animation between two pages of a bottom sheet. Actions that have to wait for
 * a sheet's transition are delayed by the same time.
 */
export const MODAL_PUSH_TRANSITION_DELAY = 250;

/**
 * Returns styles for a height that doesn't shrink or stretch in a column. In a row, the element's width can still
 * shrink.
 */
export const getFixedHeightStyle = (height: number) => ({ height, minHeight: height, maxHeight: height });
