import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { getBasketballLineupsResults } from './operationTypes';
import type { USSportsLineupRecord } from './records';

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
