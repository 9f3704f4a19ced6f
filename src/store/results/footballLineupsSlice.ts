import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { FootballLineupRecord, FootballLineupsAnswer } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { getFootballFullLineups } from './footballResults';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  hideLineup,
  unHideLineup,
  type ManagerInGameweek,
} from './operationTypes';

export const footballLineupsAdapter = createEntityAdapter<FootballLineupRecord, string>({
  selectId: ({ lineup }) => lineup.LineupId,
});

/** A manager's lineups of a gameweek always come whole. */
const replace = (
  state: EntityState<FootballLineupRecord, string>,
  answer: FootballLineupsAnswer,
  { gameweek, managerSlug }: ManagerInGameweek,
) =>
  replaceMany(
    footballLineupsAdapter,
    state,
    getFootballFullLineups(answer, gameweek, managerSlug),
    (one) => one.gameweekNumber === gameweek.GwNumber && one.managerSlug === managerSlug,
  );

/** The football lineups of every manager and gameweek that was looked at. */
export const footballLineupsSlice = createSlice({
  name: 'footballLineups',
  initialState: footballLineupsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload }) => {
        replace(state, payload.lineups, payload);
      })
      .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload, meta }) => {
        replace(state, payload, meta.arg.originalArgs);
      });
  },
});
