import { Sports } from '@/constants/sports';
import type { FootballLineupBuilderLineupRecord, LineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';

// Heights of the lineup rows in a draft. A row's footer says that the lineup is incomplete or why it is invalid.
export const DRAFT_LINEUP_HEIGHT = 64;
const DRAFT_BASEBALL_LINEUP_HEIGHT = 80;
export const DRAFT_LINEUP_FOOTER_HEIGHT = 32;
export const DRAFT_LINEUP_SEPARATOR_HEIGHT = SPACING.s;

// Heights of the header and footer of a basketball or baseball draft
export const DRAFT_HEADER_HEIGHT = 104;
export const DRAFT_SMALL_HEADER_HEIGHT = 74;
export const DRAFT_FOOTER_HEIGHT = 56;
export const DRAFT_SMALL_FOOTER_HEIGHT = 40;

interface RowHeights {
  containerHeight: number;
  headerHeight: number;
}
const getRowHeights = (headerHeight: number, hasFooter: boolean): RowHeights => ({
  headerHeight,
  containerHeight: headerHeight + (hasFooter ? DRAFT_LINEUP_FOOTER_HEIGHT : 0),
});

export const getFootballDraftLineupDimensions = ({
  cards,
  lineupInvalidReasons,
}: Pick<FootballLineupBuilderLineupRecord, 'cards' | 'lineupInvalidReasons'>) =>
  getRowHeights(DRAFT_LINEUP_HEIGHT, cards.includes(null) || !!lineupInvalidReasons?.length);

export const getDraftLineupDimensions = ({ is_complete }: LineupBuilderLineupRecord, sport: Sports) =>
  getRowHeights(sport === Sports.VexaloBaseball ? DRAFT_BASEBALL_LINEUP_HEIGHT : DRAFT_LINEUP_HEIGHT, !is_complete);
