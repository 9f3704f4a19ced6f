import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { MatchupRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { clearMatchups, fetchMatchupsForLeague } from './operationTypes';

export const matchupsAdapter = createEntityAdapter<MatchupRecord>();

const initialState = matchupsAdapter.getInitialState({
  /** To the question for the whole list. The landing page asks for a few rows of its own. */
  answer: 'none' as Answer,
  /** The gameweeks of which more is held than those few. */
  wholeGameweeks: [] as number[],
  /** Those few of each gameweek, unless the whole list has come since. */
  tileIds: {} as Partial<Record<number, string[]>>,
});

/** Of all gameweeks that were looked at: an id begins with the gameweek's number. */
export const matchupsSlice = createSlice({
  name: 'matchups',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(clearMatchups, () => initialState)
      .addCase(fetchMatchupsForLeague.fulfilled, (state, { payload: { data, gameweekNumber }, meta }) => {
        const rows = data.map((row) => ({
          ...row,
          id: `${gameweekNumber}_${row.game.game.GameId}_${row.team.TeamId}`,
        }));
        state.tileIds[gameweekNumber] = meta.arg.isLandingPage ? rows.map(({ id }) => id) : undefined;
        // A game that was put off is no longer in a whole list.
        if (!meta.arg.isLandingPage)
          matchupsAdapter.removeMany(
            state,
            state.ids.filter((id) => id.startsWith(`${gameweekNumber}_`)),
          );
        matchupsAdapter.setMany(state, rows);
        if (!meta.arg.isLandingPage && !state.wholeGameweeks.includes(gameweekNumber))
          state.wholeGameweeks.push(gameweekNumber);
      });
    followAnswer(listen, fetchMatchupsForLeague, ({ isLandingPage }) => !isLandingPage);
  },
});
