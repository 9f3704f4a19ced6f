import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { fetchBaseballLineupsResults } from './operationTypes';
import type { USSportsLineupRecord } from './records';

export const baseballLineupsResultsAdapter = createEntityAdapter<USSportsLineupRecord, string>({
  selectId: ({ lineup }) => lineup.lineupId,
});

export const baseballLineupsResultsSlice = createSlice({
  name: 'baseballLineupsResults',
  initialState: baseballLineupsResultsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(fetchBaseballLineupsResults.fulfilled, (state, { payload }) => {
      baseballLineupsResultsAdapter.setMany(state, payload.lineups);
    });
  },
});
