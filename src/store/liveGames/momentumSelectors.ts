import { createSelector } from '@reduxjs/toolkit';
import type { ScoringTimelineBarRecord } from '@/records/games';
import type { RootState } from '@/store/store';
import { addMissingBarValues } from '@/utils/addMissingBarValues';

const HALF_MINUTES = 45;
/** Shown instead of a negative score, so that the bar stays visible together with its events. */
const FALLBACK_SCORE = 0.5;

export const selectLiveFootballMomentumByGameId = (state: RootState, gameId: string) =>
  state.LiveFootballMomentum.entities[gameId]?.teams;

/** The first half's stoppage time has a bar of its own, so all later bars move by five minutes. */
const getDisplayedMinute = ({ startMin, isOvertime }: ScoringTimelineBarRecord) =>
  startMin < HALF_MINUTES || (startMin === HALF_MINUTES && isOvertime) ? startMin : startMin + 5;

const selectBars = (state: RootState, gameId: string, teamId: string) =>
  selectLiveFootballMomentumByGameId(state, gameId)?.[teamId]?.bars;
const createBarSelector = (sign: 1 | -1) =>
  createSelector([selectBars], (bars = []) =>
    addMissingBarValues(bars).map((bar) => ({
      ...bar,
      startMin: getDisplayedMinute(bar),
      score: sign * (bar.score < 0 ? FALLBACK_SCORE : bar.score),
    })),
  );
/** Bars with positive scores, shown above the zero line. */
export const selectHomeTeamBarMomentum = createBarSelector(1);
/** Bars with negative scores, shown below the zero line. */
export const selectAwayTeamBarMomentum = createBarSelector(-1);
