import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import { getArrivalNumber, getSequenceNumber } from '@/store/sequence';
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
 * fetched, but a refreshed list doesn't show it.
 */
export const priceAlertsSlice = createSlice({
  name: 'priceAlerts',
  initialState: priceAlertsAdapter.getInitialState({
    /** Arrival number of the latest deletion of all alerts. */
    allDeletedAt: 0,
    /** Arrival number of the latest deletion of a player's alerts, by player id. */
    deletedAt: {} as Record<string, number | undefined>,
    isDeletingAll: false,
  }),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) => {
        priceAlertsAdapter.upsertMany(state, payload.alertConfigs);
      })
      .addCase(editPriceAlert.fulfilled, (state, { payload, meta }) => {
        // The computed price is outdated. The next response includes the new one.
        const changes = { ...payload, computedPrice: undefined };
        priceAlertsAdapter.updateOne(state, { id: meta.arg.alertConfigId, changes });
      })
      .addCase(deletePriceAlert.fulfilled, (state, { meta }) => {
        priceAlertsAdapter.removeOne(state, meta.arg.alertConfigId);
      })
      .addCase(deleteAllPriceAlertsByPlayerId.fulfilled, (state, action) => {
        const { playerId } = action.meta.arg;
        removePlayerAlerts(state, playerId);
        state.deletedAt[playerId] = getArrivalNumber(action);
      })
      .addCase(deleteAllPriceAlerts.pending, (state) => {
        state.isDeletingAll = true;
      })
      .addCase(deleteAllPriceAlerts.rejected, (state) => {
        state.isDeletingAll = false;
      })
      .addCase(deleteAllPriceAlerts.fulfilled, (state, action) => {
        priceAlertsAdapter.removeAll(state);
        state.isDeletingAll = false;
        state.allDeletedAt = getArrivalNumber(action) ?? 0;
      })
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, action) => {
        const { playerId } = action.meta.arg.originalArgs;
        // An older response may still contain the deleted alerts. `registerUserChanges` isn't used for this, because it
        // would also delete alerts that were restored or created later.
        const deletedAt = Math.max(state.allDeletedAt, state.deletedAt[playerId] ?? 0);
        if ((getSequenceNumber(action) ?? Infinity) < deletedAt) return;
        // The response contains all alerts for the player. Any others in the store have been deleted.
        removePlayerAlerts(state, playerId);
        priceAlertsAdapter.upsertMany(state, toPriceAlerts(action.payload));
      });
  },
});
