import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { PlayerPricesRecord } from '@/records/players';
import { getPlayerPricesFromPlayerInfo } from '@/utils/priceRecords';
import { getPlayerInfo, getPlayerPrices } from './operationTypes';

export const playerPricesAdapter = createEntityAdapter<PlayerPricesRecord>();

export const playerPricesSlice = createSlice({
  name: 'playerPrices',
  initialState: playerPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload: { player, prices } }) => {
        playerPricesAdapter.upsertOne(state, getPlayerPricesFromPlayerInfo(player.PlayerId, prices?.split));
      })
      .addMatcher(getPlayerPrices.fulfilled, (state, { payload, meta }) => {
        playerPricesAdapter.upsertOne(state, { ...payload, id: meta.arg.originalArgs.playerId });
      });
  },
});
