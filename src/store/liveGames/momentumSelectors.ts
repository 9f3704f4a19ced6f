import { createSelector } from '@reduxjs/toolkit';
import type { ScoringTimelineBarRecord } from '@/records/games';
import type { RootState } from '@/store/store';
import { addMissingBarValues } from '@/utils/addMissingBarValues';

const MINUTES_PER_HALF = 45;
/** Replaces a negative score, which would put the bar on the other team's side. A score of 0 would hide the bar. */
const NEGATIVE_SCORE_REPLACEMENT = 0.5;

export const selectLiveFootballMomentumByGameId = (state: RootState, gameId: string) =>
  state.LiveFootballMomentum.entities[gameId]?.teams;

/**
 * Returns the minute at which to show a bar. The first half's stoppage time has a bar of its own, so all later bars
 * move by five minutes.
 */
const getDisplayedMinute = ({ startMin, isOvertime }: ScoringTimelineBarRecord) =>
  startMin < MINUTES_PER_HALF || (startMin === MINUTES_PER_HALF && isOvertime) ? startMin : startMin + 5;

const selectMomentumBars = (state: RootState, gameId: string, teamId: string) =>
  selectLiveFootballMomentumByGameId(state, gameId)?.[teamId]?.bars;
const createMomentumBarsSelector = (sign: 1 | -1) =>
  createSelector([selectMomentumBars], (bars = []) =>
    addMissingBarValues(bars).map((bar) => ({
      ...bar,
      startMin: getDisplayedMinute(bar),
      score: sign * (bar.score < 0 ? NEGATIVE_SCORE_REPLACEMENT : bar.score),
    })),
  );
/** Bars with positive scores, shown above the zero line. */
export const selectHomeTeamBarMomentum = createMomentumBarsSelector(1);
/** Bars with negative scores, shown below the zero line. */
export const selectAwayTeamBarMomentum = createMomentumBarsSelector(-1);
