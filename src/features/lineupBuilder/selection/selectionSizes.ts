import { SPACING } from '@/theme/sizes';

// Rows in the list of candidates
export const LINEUP_SELECTION_PLAYER_CARD_FOOTER_HEIGHT = 32;
const LINEUP_SELECTION_PLAYER_CARD_HEIGHT = 122;
const LINEUP_SELECTION_PLAYER_CARD_HEIGHT_WITH_FOOTER = 154;
// Rows without pictures
const LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT = 102;
const LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT_WITH_FOOTER = 134;
export const LINEUP_SELECTION_PLAYER_CARD_SEPARATOR_HEIGHT = SPACING.s;
export const getLineupSelectionItemHeight = (isPictureHidden: boolean, hasFooter: boolean) => {
  if (isPictureHidden)
    return hasFooter
      ? LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT_WITH_FOOTER
      : LINEUP_SELECTION_REDUCED_PLAYER_CARD_HEIGHT;
  return hasFooter ? LINEUP_SELECTION_PLAYER_CARD_HEIGHT_WITH_FOOTER : LINEUP_SELECTION_PLAYER_CARD_HEIGHT;
};

export const LINEUP_BUILDER_SELECTION_MAIN_HEADER_HEIGHT = 66;

// Header with the tabs and column titles, which covers the top of the list. Its heights don't include the top padding.
export const LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT = 40;
const HEADER_ROW_HEIGHT = LINEUP_BUILDER_SELECTION_HEADER_LEGEND_HEIGHT + SPACING.s;
export const LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL = HEADER_ROW_HEIGHT;
/** Height of the header with one row of tabs. Scrolling down past this offset hides the header. */
export const LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT = 2 * HEADER_ROW_HEIGHT;
/** Height of the header with two rows of tabs, which is only shown for football players' form. */
export const LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT = 3 * HEADER_ROW_HEIGHT;

// Footer with the lineup, which covers the end of the list. The device's bottom inset is added to these heights.
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT = 148;
export const LINEUP_BUILDER_SELECTION_FOOTER_STRENGTH_HEIGHT = 24;
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_FOOTBALL = 70;
/** Only for capped basketball lineups. All others use the football height. */
export const LINEUP_BUILDER_SELECTION_FOOTER_HEIGHT_REDUCED_BASKETBALL = 84;
export const LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING = SPACING.m;
