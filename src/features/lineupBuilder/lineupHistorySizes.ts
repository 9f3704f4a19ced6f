import { SPACING } from '@/theme/sizes';
import { LINEUP_SUMMARY_VERTICAL_PADDING } from './lineupSummarySizes';

// Sizes for a lineup's history, which shows a chart of past gameweeks above the lineup's result in the selected one.

export const CHART_HEADER_HEIGHT = 41;
export const CHART_FOOTER_HEIGHT = 30;
export const CHART_AND_LINEUP_SEPARATOR_HEIGHT = SPACING.s;
export const LINEUP_CARD_HEIGHT = 210;
/** Height of the footer with the rewards. The card shows a whole lineup, not a single player. */
export const LINEUP_CARD_FOOTER_HEIGHT = 42;
/** Height of everything except the chart, which fills the remaining space. */
export const HEIGHT_WITHOUT_CHART =
  CHART_HEADER_HEIGHT +
  CHART_FOOTER_HEIGHT +
  LINEUP_CARD_HEIGHT +
  CHART_AND_LINEUP_SEPARATOR_HEIGHT +
  2 * LINEUP_SUMMARY_VERTICAL_PADDING;

/** Row height in the bottom sheets that explain the chart and its reward tiers. */
export const TIER_DETAILS_LINE_HEIGHT = 40;
