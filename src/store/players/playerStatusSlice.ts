import { createSlice } from '@reduxjs/toolkit';
import type { PlayerStatusRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const playerStatusAdapter = recordCache<PlayerStatusRecord>(({ playerId }) => playerId);

/** Whether football players can play, as the last answer told. */
export const playerStatusSlice = createSlice({
  name: 'playerStatus',
  initialState: playerStatusAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'availability', playerStatusAdapter.upsertMany),
});
