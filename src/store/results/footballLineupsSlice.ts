import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { getFootballFullLineups } from './footballResults';
import { keepLineups, keepStandings, NOTHING_TOLD } from './keepLineups';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  getManagersTournamentPerformance,
  hideLineup,
  unHideLineup,
} from './operationTypes';

export const footballLineupsAdapter = createEntityAdapter<FootballLineupRecord, string>({
  selectId: ({ lineup }) => lineup.LineupId,
});

/** The football lineups of every manager and gameweek that was looked at. */
export const footballLineupsSlice = createSlice({
  name: 'footballLineups',
  initialState: footballLineupsAdapter.getInitialState(NOTHING_TOLD),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      })
      .addCase(getManagersTournamentPerformance.fulfilled, keepStandings);
    keepLineups(listen, getFootballLineupsResults, getManagerFootballLineupsResults, (state, answered) => {
      const { lineups, gameweek, managerSlug } = answered;
      replaceMany(
        footballLineupsAdapter,
        state,
        getFootballFullLineups(lineups, gameweek, managerSlug),
        (one) => one.gameweekNumber === gameweek.GwNumber && one.managerSlug === managerSlug,
      );
    });
  },
});
