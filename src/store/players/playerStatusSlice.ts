import { createSlice } from '@reduxjs/toolkit';
import type { PlayerStatusRecord } from '@/records/players';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const playerStatusAdapter = createRecordCacheAdapter<PlayerStatusRecord>(({ playerId }) => playerId);

/** Availability of football players, from the last response that included them. */
export const playerStatusSlice = createSlice({
  name: 'playerStatus',
  initialState: playerStatusAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'availability', playerStatusAdapter.upsertMany),
});
