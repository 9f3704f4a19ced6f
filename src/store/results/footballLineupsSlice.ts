import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupRecord } from '@/records/results';
import { getFootballFullLineups } from './footballResults';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';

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
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload: { data }, meta }) => {
        const { gameweek, managerSlug } = meta.arg.originalArgs;
        if (data) footballLineupsAdapter.setMany(state, getFootballFullLineups(data, gameweek, managerSlug));
      });
  },
});
