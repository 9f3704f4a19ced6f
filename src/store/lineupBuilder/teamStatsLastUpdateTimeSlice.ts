import { createSlice } from '@reduxjs/toolkit';
import { fetchTeamsStats } from './operationTypes';

/** When the odds and team statistics of each gameweek were last fetched, by gameweek id. */
export const teamStatsLastUpdateTimeSlice = createSlice({
  name: 'teamStatsLastUpdateTime',
  initialState: {} as Record<string, string>,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchTeamsStats.fulfilled, (state, { payload }) => {
      state[payload.gameweekId] = payload.timestamp;
    });
  },
});
