import { Sports } from '@/constants/sports';
import { BASEBALL_ROWS, FOOTBALL_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';

export const LINEUP_SUGGESTION_FOOTER_HEIGHT = 88;
export const LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT = 52;
/** With the reward under the title. */
export const LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT = 66;

const heightBelow = (header: number) => BOTTOM_SHEET_MAX_HEIGHT - LINEUP_SUGGESTION_FOOTER_HEIGHT - header;

/** How the slots of a suggested lineup stand, and what height they may take. */
export const SUGGESTION_GRIDS: Partial<Record<Sports, { rows: string[][]; containerHeight: number }>> = {
  [Sports.VexaloFootball]: {
    rows: FOOTBALL_ROWS,
    containerHeight: heightBelow(LINEUP_SUGGESTION_FOOTBALL_HEADER_HEIGHT),
  },
  [Sports.VexaloBasketball]: {
    rows: [
      ['0', '1'],
      ['2', '3', '4'],
    ],
    containerHeight: heightBelow(LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT),
  },
  [Sports.VexaloBaseball]: {
    rows: BASEBALL_ROWS,
    // Three rows keep somewhat more room around them.
    containerHeight: heightBelow(LINEUP_SUGGESTION_BASKETBALL_HEADER_HEIGHT),
  },
};

/** What lies over a card: its icons, and above all the mask that darkens it. */
export const OVERLAY_ICONS_Z_INDEX = 1000;
export const CARD_OVERLAY_Z_INDEX = 10000;
export const ELEMENTS_DIAMETER = 32;
