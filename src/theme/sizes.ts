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
  /** Makes everything round that is up to 360 wide. */
  fullCircle: 180,
} as const;

/** How much of a touchable's content is left while a finger is on it; `middle`, unless something speaks against it. */
export const ACTIVE_OPACITIES = { absent: 1, light: 0.8, middle: 0.5, strong: 0.2 } as const;
export const DISABLED_OPACITY = 0.4;

export const BLUR_INTENSITY = { veryLight: isIos ? 15 : 5, light: isIos ? 25 : 15, middle: 50, strong: 75 };

const shadow = (elevation: number, distance: number, shadowOpacity: number, shadowRadius: number) => ({
  elevation,
  shadowColor: colors.black,
  shadowOffset: { width: distance, height: distance },
  shadowOpacity,
  shadowRadius,
});

/** To spread into a style. */
export const ELEVATIONS = {
  xs: shadow(2, 1, 0.8, 5),
  small: shadow(2, 1, 0.1, 3),
  medium: shadow(7, 2, 0.3, 10),
  none: { elevation: 0, shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, shadowRadius: 0 },
};
export const TEXT_ELEVATIONS = {
  small: { textShadowColor: 'rgba(0, 0, 0, 0.30)', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 2 },
};

// What small controls feel around them.
/** What a finger needs, in points. */
export const SMALLEST_TARGET = 44;
type Side = 'left' | 'right' | 'top' | 'bottom';
/**
 * For a button that looks smaller than a finger needs it. What it may not feel on a closed side, where a neighbour or
 * the end of its box is, it feels on the other one.
 */
export const getHitSlop = (length: number, closed: Side[] = []) => {
  const missing = Math.max(0, SMALLEST_TARGET - length);
  const room = (side: Side, opposite: Side) =>
    closed.includes(side) ? 0 : closed.includes(opposite) ? missing : missing / 2;
  return {
    left: room('left', 'right'),
    right: room('right', 'left'),
    top: room('top', 'bottom'),
    bottom: room('bottom', 'top'),
  };
};
export type ClosedSides = Side[];
/** For a button that is wide enough, but low. */
export const getLowHitSlop = (height: number) => getHitSlop(height, ['left', 'right']);
export const HIT_SLOP_PLUS_TEN = { top: 10, bottom: 10, left: 10, right: 10 };
export const HIT_SLOP_PLUS_TWENTY = { top: 20, bottom: 20, left: 20, right: 20 };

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

/** Between sections. */
export const GLOBAL_VERTICAL_SEPARATOR_SPACE = 16;
export const EMPTY_STATE_MARGIN_TOP = 50;
export const ICONS_LINE_HEIGHT = 40;
export const LIST_CONTAINER_BORDER_RADIUS = BORDER_RADIUS.large;

/** A screen's header, below the top inset. */
export const HEADER_HEIGHT_WITHOUT_TOP_INSET = 70;

/** The screen below a modal shows through this gap. */
export const MODAL_BORDER_TOP = 0.08 * height;
/** How far down a swipe may start and still close a modal. */
export const MODAL_GESTURE_RESPONSE_DISTANCE = 60 + MODAL_BORDER_TOP;
/** With its drag indicator. */
export const MODAL_HEADER_HEIGHT = 60;
/** Laid over the modal's content. */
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
/** The icon inside a button. */
export const SMALL_BUTTON_ICON_WIDTH = 18;
export const ICON_BUTTON_LENGTH = 40;
export const SMALL_ICON_BUTTON_LENGTH = 32;
export const SELECTABLE_BOX_HEIGHT = isVerySmallDevice ? 34 : 40;

export const ANDROID_DISABLED_OPACITY = 0.6;
export const IOS_DISABLED_OPACITY = 0.4;
export const DISABLED_BUTTON_OPACITY = isIos ? IOS_DISABLED_OPACITY : ANDROID_DISABLED_OPACITY;

/** The room that a list leaves at its end for a floating button. */
export const FLOATING_BUTTON_TOTAL_HEIGHT = 2 * SPACING.l + BUTTON_HEIGHT;

/** No sheet is taller. */
export const BOTTOM_SHEET_MAX_HEIGHT = Math.round(0.88 * height);

export const FILTERS_HEADER_HEIGHT = 84;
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

/** A height that no column squeezes or stretches, though the element gives way in a row. */
export const rigid = (height: number) => ({ height, minHeight: height, maxHeight: height });
