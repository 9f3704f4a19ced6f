import { isIos } from '@/platform/operatingSystem';
import { isVerySmallDevice } from './layout';
import { SPACING } from './scales';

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
