import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { USSportsLineupRecord } from '@/records/results';
import { fetchBaseballLineupsResults } from './operationTypes';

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
