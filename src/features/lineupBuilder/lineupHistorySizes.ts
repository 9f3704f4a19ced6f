import { SPACING } from '@/theme/sizes';
import { LINEUP_SUMMARY_VERTICAL_PADDING } from './lineupSummarySizes';

// The page with a lineup's scores of past gameweeks: a chart, and below it the lineup of one of them.

export const CHART_HEADER_HEIGHT = 41;
export const CHART_FOOTER_HEIGHT = 30;
export const CHART_AND_LINEUP_SEPARATOR_HEIGHT = SPACING.s;
export const LINEUP_CARD_HEIGHT = 210;
/** With its rewards. Cards of lineups elsewhere have a taller one. */
export const LINEUP_CARD_FOOTER_HEIGHT = 42;
/** The chart takes what this leaves of the page. */
export const HEIGHT_WITHOUT_CHART =
  CHART_HEADER_HEIGHT +
  CHART_FOOTER_HEIGHT +
  LINEUP_CARD_HEIGHT +
  CHART_AND_LINEUP_SEPARATOR_HEIGHT +
  2 * LINEUP_SUMMARY_VERTICAL_PADDING;

/** A line of the sheets that explain the chart. */
export const TIER_DETAILS_LINE_HEIGHT = 40;
