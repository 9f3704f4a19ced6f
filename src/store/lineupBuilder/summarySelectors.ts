import { createSelector } from '@reduxjs/toolkit';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import type { PlayerBreakdownRecord } from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { getPlayerForPosition } from '@/utils/lineupCards';
import { selectCurrentFootballLineup, selectLineupBuilderCompetitionForLineup } from './selectedLineup';

export const selectActiveCarouselIndex = (state: RootState) => state.lineupSummary.activeCarouselIndex;
export const selectResetSummaryCarousel = (state: RootState) => state.lineupSummary.resetSummaryCarousel;
export const selectLineupSummaryShowCardBack = (state: RootState) => state.lineupSummary.showCardBack;

export const selectCompetitionIsCapped = (state: RootState) =>
  !!selectLineupBuilderCompetitionForLineup(state)?.rules.isCapped;
export const selectCompetitionCappedLimit = (state: RootState) =>
  selectLineupBuilderCompetitionForLineup(state)?.rules.cappedLimit ?? 0;

type LineupBreakdowns = Partial<Record<LineupBuilderPlayerPositions, PlayerBreakdownRecord>>;

/** The cards of the selected football lineup, with all that is known of them. */
export const selectLineupSummaryBreakdowns = createSelector(
  [selectCurrentFootballLineup, ({ playersBreakdowns }: RootState) => playersBreakdowns.entities],
  (lineup, all): LineupBreakdowns =>
    Object.fromEntries(
      SORTED_FOOTBALL_POSITIONS.map((position) => [
        position,
        all[getPlayerForPosition(lineup, position)?.card.TokenId ?? ''],
      ]),
    ),
);
