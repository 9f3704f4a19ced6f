import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupRecord } from '@/records/results';
import { getFootballFullLineups } from './footballResults';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  hideLineup,
  unHideLineup,
} from './operationTypes';

export const footballLineupsAdapter = createEntityAdapter<FootballLineupRecord, string>({
  selectId: ({ lineup }) => lineup.LineupId,
});

/** The football lineups of every manager and gameweek that was looked at. */
export const footballLineupsSlice = createSlice({
  name: 'footballLineups',
  initialState: footballLineupsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload: { lineups, gameweek, managerSlug } }) => {
        footballLineupsAdapter.setMany(state, getFootballFullLineups(lineups, gameweek, managerSlug));
      })
      .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload, meta }) => {
        const { gameweek, managerSlug } = meta.arg.originalArgs;
        footballLineupsAdapter.setMany(state, getFootballFullLineups(payload, gameweek, managerSlug));
      });
  },
});
