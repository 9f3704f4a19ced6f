import { createSlice } from '@reduxjs/toolkit';
import { alertPricesAdapter, storeAlertPrices } from './alertPrices';
import { getAllPriceAlerts, getPlayerPriceAlerts } from './operationTypes';

/** Floor prices of players with price alerts. */
export const floorPricesSlice = createSlice({
  name: 'floorPrices',
  initialState: alertPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getAllPriceAlerts.fulfilled, (state, action) =>
        storeAlertPrices(state, action.payload.floorPrices, action),
      )
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, action) =>
        storeAlertPrices(state, action.payload.floorPrices, action),
      );
  },
});
