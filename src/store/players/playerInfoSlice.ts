import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PlayerInfoRecord } from '@/records/players';
import { getPlayerInfo } from './operationTypes';

export const playerInfoAdapter = createEntityAdapter<PlayerInfoRecord, string>({
  selectId: ({ player }) => player.PlayerId,
});

export const playerInfoSlice = createSlice({
  name: 'playerInfo',
  initialState: playerInfoAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addMatcher(getPlayerInfo.fulfilled, (state, { payload }) => {
      playerInfoAdapter.upsertOne(state, payload);
    });
  },
});
