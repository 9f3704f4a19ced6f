import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { LongTermLeagueRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { isOutdated, keepLineups, NOTHING_TOLD } from './keepLineups';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  hideLongTermLeague,
  unhideLongTermLeague,
} from './operationTypes';

export const longTermLeaguesAdapter = createEntityAdapter<LongTermLeagueRecord>();

/** Whether a gameweek counts for a manager's place in the league. */
export const isLeagueOf = (
  { league, currentRanking }: LongTermLeagueRecord,
  gameweekNumber: number,
  managerSlug: string,
) =>
  currentRanking.leaderboard.user === managerSlug && league.startGw <= gameweekNumber && gameweekNumber <= league.endGw;

/** How managers stand in the month-long leagues. */
export const longTermLeaguesSlice = createSlice({
  name: 'longTermLeagues',
  initialState: longTermLeaguesAdapter.getInitialState(NOTHING_TOLD),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(hideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
      })
      .addCase(unhideLongTermLeague.fulfilled, (state, { payload: { lineupId } }) => {
        longTermLeaguesAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
      });
    keepLineups(listen, getFootballLineupsResults, getManagerFootballLineupsResults, (state, answered, moment) => {
      const { lineups, gameweek, managerSlug } = answered;
      if (!('long_term_leagues' in lineups)) return; // it says nothing of them
      const leagues = lineups.long_term_leagues ?? [];
      // They last for many gameweeks, and the lineups of another one may have told of them since.
      if (isOutdated(state, managerSlug, moment)) longTermLeaguesAdapter.addMany(state, leagues);
      else
        replaceMany(longTermLeaguesAdapter, state, leagues, (one) => isLeagueOf(one, gameweek.GwNumber, managerSlug));
    });
  },
});
