import { createSlice } from '@reduxjs/toolkit';
import type { PlayerInfoRecord } from '@/records/players';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { getPlayerInfo } from './operationTypes';

export const playerInfoAdapter = recordCache<PlayerInfoRecord>(({ player }) => player.PlayerId);

export const playerInfoSlice = createSlice({
  name: 'playerInfo',
  initialState: playerInfoAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addMatcher(getPlayerInfo.fulfilled, (state, action) => {
      playerInfoAdapter.upsertMany(state, [action.payload], momentOf(action));
    });
  },
});
