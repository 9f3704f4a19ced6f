import { createSlice } from '@reduxjs/toolkit';
import type { PlayerPricesRecord } from '@/records/players';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const playerPricesAdapter = createRecordCacheAdapter<PlayerPricesRecord>(({ id }) => id);

export const playerPricesSlice = createSlice({
  name: 'playerPrices',
  initialState: playerPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'prices', playerPricesAdapter.upsertMany),
});
