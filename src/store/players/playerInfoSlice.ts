import { createSlice } from '@reduxjs/toolkit';
import type { PlayerInfoRecord } from '@/records/players';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { getPlayerInfo } from './operationTypes';

export const playerInfoAdapter = createRecordCacheAdapter<PlayerInfoRecord>(({ player }) => player.PlayerId);

export const playerInfoSlice = createSlice({
  name: 'playerInfo',
  initialState: playerInfoAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addMatcher(getPlayerInfo.fulfilled, (state, action) => {
      playerInfoAdapter.upsertMany(state, [action.payload], getSequenceNumber(action));
    });
  },
});
