import { createSlice } from '@reduxjs/toolkit';
import { alertPricesAdapter, storeAlertPrices } from './alertPrices';
import { getAllPriceAlerts, getPlayerPriceAlerts } from './operationTypes';

/** Latest valuations of players with price alerts. */
export const lastValuationsSlice = createSlice({
  name: 'lastValuations',
  initialState: alertPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getAllPriceAlerts.fulfilled, (state, action) =>
        storeAlertPrices(state, action.payload.latestValuations, action),
      )
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, action) =>
        storeAlertPrices(state, action.payload.latestValuations, action),
      );
  },
});
