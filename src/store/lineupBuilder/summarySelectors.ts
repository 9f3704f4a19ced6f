import { createSelector } from '@reduxjs/toolkit';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { getPlayerForPosition } from '@/utils/lineupCards';
import { selectCurrentFootballLineup, selectLineupBuilderCompetitionForLineup } from './selectedLineup';
import { wholeCandidates } from './wholeCandidates';

export const selectActiveCarouselIndex = (state: RootState) => state.lineupSummary.activeCarouselIndex;
export const selectResetSummaryCarousel = (state: RootState) => state.lineupSummary.resetSummaryCarousel;
export const selectLineupSummaryShowCardBack = (state: RootState) => state.lineupSummary.showCardBack;

export const selectCompetitionIsCapped = (state: RootState) =>
  !!selectLineupBuilderCompetitionForLineup(state)?.rules?.isCapped;
export const selectCompetitionCappedLimit = (state: RootState) =>
  selectLineupBuilderCompetitionForLineup(state)?.rules?.cappedLimit ?? 0;

type CandidatesByPosition = Partial<Record<LineupBuilderPlayerPositions, FootballCandidateRecord>>;

/** The cards of the selected football lineup. Each holds all that was known of it as a candidate. */
export const selectLineupSummaryCandidates = createSelector(
  selectCurrentFootballLineup,
  (lineup): CandidatesByPosition =>
    Object.fromEntries(
      SORTED_FOOTBALL_POSITIONS.flatMap((position) => {
        const entry = getPlayerForPosition(lineup, position);
        return wholeCandidates([entry as FootballCandidateRecord | null]).map((candidate) => [position, candidate]);
      }),
    ),
);
