import { createSlice } from '@reduxjs/toolkit';
import type { PlayerPricesRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const playerPricesAdapter = recordCache<PlayerPricesRecord>(({ id }) => id);

export const playerPricesSlice = createSlice({
  name: 'playerPrices',
  initialState: playerPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'prices', playerPricesAdapter.upsertMany),
});
