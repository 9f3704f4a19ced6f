import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { MatchupRecord } from '@/records/analysis';
import { fetchMatchupsForLeague } from './operationTypes';

export const matchupsAdapter = createEntityAdapter<MatchupRecord>();

/** Of all gameweeks that were looked at: an id begins with the gameweek's number. */
export const matchupsSlice = createSlice({
  name: 'matchups',
  initialState: matchupsAdapter.getInitialState(),
  reducers: { clearMatchups: matchupsAdapter.removeAll },
  extraReducers: (listen) => {
    listen.addCase(fetchMatchupsForLeague.fulfilled, (state, { payload: { data, gameweekNumber } }) => {
      const rows = data.map((row) => ({
        ...row,
        id: `${gameweekNumber}_${row.game.game.GameId}_${row.team.TeamId}`,
      }));
      matchupsAdapter.setMany(state, rows);
    });
  },
});

export const { clearMatchups } = matchupsSlice.actions;
