import { createSelector } from '@reduxjs/toolkit';
import type { ScoringTimelineBarRecord } from '@/records/games';
import type { RootState } from '@/store/store';
import { wholeBars } from '@/utils/wholeBars';

const HALF = 45;
/** Keeps a bar in sight, with what happened in it. */
const STUB = 0.5;

export const selectLiveFootballMomentumByGameId = (state: RootState, gameId: string) =>
  state.LiveFootballMomentum.entities[gameId]?.teams;

/** The added time of the first half has a place of its own, so that all after it stands one place further. */
const placeOf = ({ startMin, isOvertime }: ScoringTimelineBarRecord) =>
  startMin < HALF || (startMin === HALF && isOvertime) ? startMin : startMin + 5;

const selectBars = (state: RootState, gameId: string, teamId: string) =>
  selectLiveFootballMomentumByGameId(state, gameId)?.[teamId]?.bars;
const selectEntries = (sign: 1 | -1) =>
  createSelector([selectBars], (bars = []) =>
    wholeBars(bars).map((bar) => ({
      ...bar,
      startMin: placeOf(bar),
      score: sign * (bar.score < 0 ? STUB : bar.score),
    })),
  );
/** Above the zero line. */
export const selectHomeTeamBarMomentum = selectEntries(1);
/** Below it. */
export const selectAwayTeamBarMomentum = selectEntries(-1);
