import { SPACING } from '@/theme/sizes';

// A row of the candidates' list
export const LINEUP_SELECTION_PLAYER_CARD_FOOTER_HEIGHT = 32;
const LINEUP_SELECTION_PLAYER_CARD_HEIGHT = 122;
const LINEUP_SELECTION_PLAYER_CARD_HEIGHT_WITH_FOOTER = 154;
// Without pictures
const LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT = 102;
const LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT_WITH_FOOTER = 134;
export const LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT = SPACING.s;
/** Never measured: it depends on nothing else. */
export const getLineupSelectionItemHeight = (isPictureHidden: boolean, hasFooter: boolean) => {
  if (isPictureHidden)
    return hasFooter
      ? LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT_WITH_FOOTER
      : LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT;
  return hasFooter ? LINEUP_SELECTION_PLAYER_CARD_HEIGHT_WITH_FOOTER : LINEUP_SELECTION_PLAYER_CARD_HEIGHT;
};

export const LINEUP_BUILDER_SELECTION_MAIN_HEADER_HEIGHT = 66;

// The header with the tabs and the titles of the columns, which lies over the list
export const LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT = 40;
const ROW = LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT + SPACING.s;
export const LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL = ROW;
/** Beyond it, scrolling down hides the header. */
export const LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT = 2 * ROW;
/** Football's form has a row more. */
export const LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT = 3 * ROW;

// The footer with the lineup, which lies over the list's end; the phone's own inset comes on top
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT = 148;
export const LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT = 24;
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_FOOTBALL = 70;
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_BASKETBALL = 84;
export const LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING = SPACING.m;
