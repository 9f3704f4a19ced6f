import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { getFootballFullLineups } from './footballResults';
import { addLineupReducers, updateStandings, NO_LINEUP_RESPONSES } from './lineupsReducers';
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

/** Football lineups of all managers and gameweeks that the user has viewed. */
export const footballLineupsSlice = createSlice({
  name: 'footballLineups',
  initialState: footballLineupsAdapter.getInitialState(NO_LINEUP_RESPONSES),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
        footballLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      })
      .addCase(getManagersTournamentPerformance.fulfilled, updateStandings);
    addLineupReducers(builder, getFootballLineupsResults, getManagerFootballLineupsResults, (state, result) => {
      const { lineups, gameweek, managerSlug } = result;
      replaceMany(
        footballLineupsAdapter,
        state,
        getFootballFullLineups(lineups, gameweek, managerSlug),
        (record) => record.gameweekNumber === gameweek.GwNumber && record.managerSlug === managerSlug,
      );
    });
  },
});
