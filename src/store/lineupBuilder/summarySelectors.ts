import { createSelector } from '@reduxjs/toolkit';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { getPlayerForPosition } from '@/utils/lineupCards';
import { normalizeFootballCandidates } from './normalizeCandidates';
import { selectCurrentFootballLineup, selectLineupBuilderCompetitionForLineup } from './selectedLineup';

export const selectActiveCarouselIndex = (state: RootState) => state.lineupSummary.activeCarouselIndex;
export const selectResetSummaryCarousel = (state: RootState) => state.lineupSummary.resetSummaryCarousel;
export const selectLineupSummaryShowCardBack = (state: RootState) => state.lineupSummary.showCardBack;

export const selectCompetitionIsCapped = (state: RootState) =>
  !!selectLineupBuilderCompetitionForLineup(state)?.rules?.isCapped;
export const selectCompetitionCappedLimit = (state: RootState) =>
  selectLineupBuilderCompetitionForLineup(state)?.rules?.cappedLimit ?? 0;

type CandidatesByPosition = Partial<Record<LineupBuilderPlayerPositions, FootballCandidateRecord>>;

/** Cards of the open football lineup by position, including the data that they had as candidates. */
export const selectLineupSummaryCandidates = createSelector(
  selectCurrentFootballLineup,
  (lineup): CandidatesByPosition =>
    Object.fromEntries(
      SORTED_FOOTBALL_POSITIONS.flatMap((position) => {
        const entry = getPlayerForPosition(lineup, position);
        return normalizeFootballCandidates([entry as FootballCandidateRecord | null]).map((candidate) => [
          position,
          candidate,
        ]);
      }),
    ),
);
