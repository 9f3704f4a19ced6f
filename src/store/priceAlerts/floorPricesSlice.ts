import { createSlice } from '@reduxjs/toolkit';
import { alertPricesAdapter, keepPrices } from './alertPrices';
import { getAllPriceAlerts, getPlayerPriceAlerts } from './operationTypes';

/** What the cards of watched players cost at the least. */
export const floorPricesSlice = createSlice({
  name: 'floorPrices',
  initialState: alertPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getAllPriceAlerts.fulfilled, (state, answer) => keepPrices(state, answer.payload.floorPrices, answer))
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, answer) =>
        keepPrices(state, answer.payload.floorPrices, answer),
      );
  },
});
