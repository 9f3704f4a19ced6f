import { createSlice } from '@reduxjs/toolkit';
import { alertPricesAdapter, storePrices } from './alertPrices';
import { getAllPriceAlerts, getPlayerPriceAlerts } from './operationTypes';

/** Floor prices of players with price alerts. */
export const floorPricesSlice = createSlice({
  name: 'floorPrices',
  initialState: alertPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getAllPriceAlerts.fulfilled, (state, action) => storePrices(state, action.payload.floorPrices, action))
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, action) =>
        storePrices(state, action.payload.floorPrices, action),
      );
  },
});
