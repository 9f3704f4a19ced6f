import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { LongTermLeagueRecord } from '@/records/results';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  hideLongTermLeague,
  unhideLongTermLeague,
} from './operationTypes';

export const longTermLeaguesAdapter = createEntityAdapter<LongTermLeagueRecord>();

/** How managers stand in the month-long leagues. */
export const longTermLeaguesSlice = createSlice({
  name: 'longTermLeagues',
  initialState: longTermLeaguesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        longTermLeaguesAdapter.setMany(state, lineups.long_term_leagues ?? []);
      })
      .addCase(hideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unhideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload }) => {
        longTermLeaguesAdapter.setMany(state, payload.long_term_leagues ?? []);
      });
  },
});
