import { createSlice } from '@reduxjs/toolkit';
import type { DetailedScores } from '@/records/lineupBuilder';
import { filterPlayers } from './operationTypes';

const initialState = {
  /** The form of the football candidates. */
  vx5ScoresDetailed: null as DetailedScores | null,
};

export const lineupSelectionSlice = createSlice({
  name: 'lineupSelection',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(filterPlayers.fulfilled, (state, { payload: { footballPlayers } }) => {
      if (footballPlayers) state.vx5ScoresDetailed = footballPlayers.vx5_scores_detailed ?? null;
    });
  },
});
