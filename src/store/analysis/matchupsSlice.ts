import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { MatchupRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { fetchMatchupsForLeague } from './operationTypes';

export const matchupsAdapter = createEntityAdapter<MatchupRecord>();

const initialState = matchupsAdapter.getInitialState({ answer: 'none' as Answer });

/** Of all gameweeks that were looked at: an id begins with the gameweek's number. */
export const matchupsSlice = createSlice({
  name: 'matchups',
  initialState,
  reducers: { clearMatchups: () => initialState },
  extraReducers: (listen) => {
    listen.addCase(fetchMatchupsForLeague.fulfilled, (state, { payload: { data, gameweekNumber } }) => {
      const rows = data.map((row) => ({
        ...row,
        id: `${gameweekNumber}_${row.game.game.GameId}_${row.team.TeamId}`,
      }));
      matchupsAdapter.setMany(state, rows);
    });
    followAnswer(listen, fetchMatchupsForLeague);
  },
});

export const { clearMatchups } = matchupsSlice.actions;
