import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import {
  deleteAllPriceAlerts,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  editPriceAlert,
  getAllPriceAlerts,
  getPlayerPriceAlerts,
} from './operationTypes';
import type { PriceAlertRecord } from './records';

export const priceAlertsAdapter = createEntityAdapter<PriceAlertRecord, string>({
  selectId: ({ alertConfigId }) => alertConfigId,
});

/** The manager's alerts. One that was deleted elsewhere stays until he signs out; the list leaves it out. */
export const priceAlertsSlice = createSlice({
  name: 'priceAlerts',
  initialState: priceAlertsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) => {
        priceAlertsAdapter.upsertMany(state, payload.alertConfigs);
      })
      .addCase(editPriceAlert.fulfilled, (state, { payload, meta }) => {
        priceAlertsAdapter.updateOne(state, { id: meta.arg.alertConfigId, changes: payload });
      })
      .addCase(deletePriceAlert.fulfilled, (state, { meta }) => {
        priceAlertsAdapter.removeOne(state, meta.arg.alertConfigId);
      })
      .addCase(deleteAllPriceAlertsByPlayerId.fulfilled, (state, { meta }) => {
        const ids = state.ids.filter((id) => state.entities[id]?.playerIds[0] === meta.arg.playerId);
        priceAlertsAdapter.removeMany(state, ids);
      })
      .addCase(deleteAllPriceAlerts.fulfilled, priceAlertsAdapter.removeAll)
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, { payload }) => {
        priceAlertsAdapter.upsertMany(state, payload.alertConfigs ?? []);
      });
  },
});
