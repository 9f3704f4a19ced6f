import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { USSportsLineupRecord } from '@/records/results';
import { getBasketballLineupsResults } from './operationTypes';

export const basketballLineupsAdapter = createEntityAdapter<USSportsLineupRecord, string>({
  selectId: ({ lineup }) => lineup.lineupId,
});

export const basketballLineupsSlice = createSlice({
  name: 'basketballLineupsResults',
  initialState: basketballLineupsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(getBasketballLineupsResults.fulfilled, (state, { payload }) => {
      basketballLineupsAdapter.setMany(state, payload.lineups);
    });
  },
});
