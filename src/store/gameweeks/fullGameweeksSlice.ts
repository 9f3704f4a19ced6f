import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/records/gameweeks';
import { getAllGameweeksForSport } from './operationTypes';

export const fullGameweeksAdapter = createEntityAdapter<GameweekRecord>();

/** The calendar of the three sports. Gameweeks that the server no longer lists stay. */
export const fullGameweeksSlice = createSlice({
  name: 'fullGameweeks',
  initialState: fullGameweeksAdapter.getInitialState(),
  reducers: {
    fullGameweeksReceived: (state, { payload }: PayloadAction<GameweekRecord[]>) => {
      fullGameweeksAdapter.setMany(state, payload);
    },
  },
  extraReducers: (listen) => {
    listen.addCase(getAllGameweeksForSport.fulfilled, (state, { payload }) => {
      fullGameweeksAdapter.upsertMany(state, payload);
    });
  },
});

export const { fullGameweeksReceived } = fullGameweeksSlice.actions;
