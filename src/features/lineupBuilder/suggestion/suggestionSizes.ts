import { Sports } from '@/constants/sports';
import { BASEBALL_POSITION_ROWS, FOOTBALL_POSITION_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';

export const LINEUP_SUGGESTION_FOOTER_HEIGHT = 88;
export const LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT = 52;
/** Includes the projected reward below the title. */
export const LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT = 66;

const getGridHeight = (headerHeight: number) =>
  BOTTOM_SHEET_MAX_HEIGHT - LINEUP_SUGGESTION_FOOTER_HEIGHT - headerHeight;

/** The slots of a suggested lineup by row, and the height available for all rows. */
export const SUGGESTION_GRIDS: Partial<Record<Sports, { rows: string[][]; containerHeight: number }>> = {
  [Sports.VexaloFootball]: {
    rows: FOOTBALL_POSITION_ROWS,
    containerHeight: getGridHeight(LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT),
  },
  [Sports.VexaloBasketball]: {
    rows: [
      ['0', '1'],
      ['2', '3', '4'],
    ],
    containerHeight: getGridHeight(LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT),
  },
  [Sports.VexaloBaseball]: {
    rows: BASEBALL_POSITION_ROWS,
    // Baseball's own header is shorter, but subtracting the basketball header leaves more space around the three rows.
    containerHeight: getGridHeight(LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT),
  },
};

/** Keeps overlay icons above the card but below its dark mask. */
export const OVERLAY_ICONS_Z_INDEX = 1000;
export const CARD_OVERLAY_Z_INDEX = 10000;
export const ELEMENTS_DIAMETER = 32;
