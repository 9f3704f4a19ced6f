import { createSlice } from '@reduxjs/toolkit';
import { fetchTeamsStats } from './operationTypes';

/** The time when each gameweek's odds and team statistics were last fetched, by gameweek id. */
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
