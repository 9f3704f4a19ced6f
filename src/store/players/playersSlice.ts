import { createSlice } from '@reduxjs/toolkit';
import type { PlayerRecord } from '@/records/players';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const playersAdapter = createRecordCacheAdapter<PlayerRecord>(({ PlayerId }) => PlayerId);

/** Players from various responses. Contains no data that is specific to the user. */
export const playersSlice = createSlice({
  name: 'players',
  initialState: playersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'players', playersAdapter.upsertMany),
});
