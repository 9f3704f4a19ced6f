import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/records/gameweeks';
import { getAllGameweeksForSport } from './operationTypes';

export const fullGameweeksAdapter = createEntityAdapter<GameweekRecord>();

/** Gameweeks of all three sports. Those that the server no longer returns are kept. */
export const fullGameweeksSlice = createSlice({
  name: 'fullGameweeks',
  initialState: fullGameweeksAdapter.getInitialState(),
  reducers: {
    fullGameweeksReceived: (state, { payload }: PayloadAction<GameweekRecord[]>) => {
      fullGameweeksAdapter.setMany(state, payload);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getAllGameweeksForSport.fulfilled, (state, { payload }) => {
      fullGameweeksAdapter.upsertMany(state, payload);
    });
  },
});

export const { fullGameweeksReceived } = fullGameweeksSlice.actions;
