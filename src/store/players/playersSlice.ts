import { createSlice } from '@reduxjs/toolkit';
import type { PlayerRecord } from '@/records/players';
import { createRecordCache } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const playersAdapter = createRecordCache<PlayerRecord>(({ PlayerId }) => PlayerId);

/** All players from any response. Contains no data that is specific to the user. */
export const playersSlice = createSlice({
  name: 'players',
  initialState: playersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'players', playersAdapter.upsertMany),
});
