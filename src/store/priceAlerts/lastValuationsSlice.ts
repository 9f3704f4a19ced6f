import { createSlice } from '@reduxjs/toolkit';
import { alertPricesAdapter, keepPrices } from './alertPrices';
import { getAllPriceAlerts, getPlayerPriceAlerts } from './operationTypes';

/** What the cards of watched players were worth at last. */
export const lastValuationsSlice = createSlice({
  name: 'lastValuations',
  initialState: alertPricesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getAllPriceAlerts.fulfilled, (state, answer) =>
        keepPrices(state, answer.payload.latestValuations, answer),
      )
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, answer) =>
        keepPrices(state, answer.payload.latestValuations, answer),
      );
  },
});
