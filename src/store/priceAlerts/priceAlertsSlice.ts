import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import {
  deleteAllPriceAlerts,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  editPriceAlert,
  getAllPriceAlerts,
  getPlayerPriceAlerts,
} from './operationTypes';
import { toPriceAlerts } from './toPriceAlerts';

export const priceAlertsAdapter = createEntityAdapter<PriceAlertRecord, string>({
  selectId: ({ alertConfigId }) => alertConfigId,
});

const removePlayerAlerts = (state: EntityState<PriceAlertRecord, string>, playerId: string) => {
  const ids = state.ids.filter((id) => state.entities[id]?.playerIds[0] === playerId);
  priceAlertsAdapter.removeMany(state, ids);
};

/**
 * The user's price alerts. An alert that was deleted on another device stays here until its player's alerts are
 * fetched, but the list doesn't show it.
 */
export const priceAlertsSlice = createSlice({
  name: 'priceAlerts',
  initialState: priceAlertsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) => {
        priceAlertsAdapter.upsertMany(state, payload.alertConfigs);
      })
      .addCase(editPriceAlert.fulfilled, (state, { payload, meta }) => {
        // The computed price is outdated. The next response for the list includes the new one.
        const changes = { ...payload, computedPrice: undefined };
        priceAlertsAdapter.updateOne(state, { id: meta.arg.alertConfigId, changes });
      })
      .addCase(deletePriceAlert.fulfilled, (state, { meta }) => {
        priceAlertsAdapter.removeOne(state, meta.arg.alertConfigId);
      })
      .addCase(deleteAllPriceAlertsByPlayerId.fulfilled, (state, { meta }) => {
        removePlayerAlerts(state, meta.arg.playerId);
      })
      .addCase(deleteAllPriceAlerts.fulfilled, priceAlertsAdapter.removeAll)
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, { payload, meta }) => {
        // The response contains all alerts for the player. Any others in the store have been deleted.
        removePlayerAlerts(state, meta.arg.originalArgs.playerId);
        priceAlertsAdapter.upsertMany(state, toPriceAlerts(payload));
      });
  },
});
