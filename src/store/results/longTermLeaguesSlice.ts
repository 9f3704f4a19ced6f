import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { LongTermLeagueRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { isOutdatedResponse, addLineupReducers, NO_LINEUP_RESPONSES } from './lineupsReducers';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  hideLongTermLeague,
  unhideLongTermLeague,
} from './operationTypes';

export const longTermLeaguesAdapter = createEntityAdapter<LongTermLeagueRecord>();

/** Whether the record belongs to the manager, and the gameweek counts toward its league. */
export const isActiveLeague = (
  { league, currentRanking }: LongTermLeagueRecord,
  gameweekNumber: number,
  managerSlug: string,
) =>
  currentRanking.leaderboard.user === managerSlug && league.startGw <= gameweekNumber && gameweekNumber <= league.endGw;

/** Managers' ranks in the month-long leagues. */
export const longTermLeaguesSlice = createSlice({
  name: 'longTermLeagues',
  initialState: longTermLeaguesAdapter.getInitialState(NO_LINEUP_RESPONSES),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(hideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unhideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      });
    addLineupReducers(
      builder,
      getFootballLineupsResults,
      getManagerFootballLineupsResults,
      (state, result, sequence) => {
        const { lineups, gameweek, managerSlug } = result;
        if (!('long_term_leagues' in lineups)) return; // keeps the stored leagues, because the response omits them
        const leagues = lineups.long_term_leagues ?? [];
        // Leagues span several gameweeks, so a response for another gameweek may already have provided newer records.
        if (isOutdatedResponse(state, managerSlug, sequence)) longTermLeaguesAdapter.addMany(state, leagues);
        else
          replaceMany(longTermLeaguesAdapter, state, leagues, (record) =>
            isActiveLeague(record, gameweek.GwNumber, managerSlug),
          );
      },
    );
  },
});
