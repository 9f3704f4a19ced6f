import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PickScoreRecord } from '@/records/analysis';
import { fetchPickScores } from './operationTypes';

export const pickScoresAdapter = createEntityAdapter<PickScoreRecord>();

/** Of all gameweeks that were looked at. */
export const pickScoresSlice = createSlice({
  name: 'pickScores',
  initialState: pickScoresAdapter.getInitialState(),
  reducers: { clearPickScore: pickScoresAdapter.removeAll },
  extraReducers: (listen) => {
    listen.addCase(fetchPickScores.fulfilled, (state, { payload: { data = [], gameweekId } }) => {
      const rows = data.map((row) => ({ ...row, id: row.player.PlayerId + gameweekId + row.pickScore.position }));
      pickScoresAdapter.setMany(state, rows);
    });
  },
});

export const { clearPickScore } = pickScoresSlice.actions;
