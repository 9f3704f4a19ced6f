import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PlayerPricesRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';

export const playerPricesAdapter = createEntityAdapter<PlayerPricesRecord>();

export const playerPricesSlice = createSlice({
  name: 'playerPrices',
  initialState: playerPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'prices', playerPricesAdapter.upsertMany),
});
