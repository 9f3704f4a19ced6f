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
import { wholeAlerts } from './wholeAlerts';

export const priceAlertsAdapter = createEntityAdapter<PriceAlertRecord, string>({
  selectId: ({ alertConfigId }) => alertConfigId,
});

const removeThoseOn = (state: EntityState<PriceAlertRecord, string>, playerId: string) => {
  const ids = state.ids.filter((id) => state.entities[id]?.playerIds[0] === playerId);
  priceAlertsAdapter.removeMany(state, ids);
};

/** The manager's alerts. One that was deleted elsewhere stays until its player is asked about; the list leaves it out. */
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
        // The price that it comes to now is told with the next list.
        const changes = { ...payload, computedPrice: undefined };
        priceAlertsAdapter.updateOne(state, { id: meta.arg.alertConfigId, changes });
      })
      .addCase(deletePriceAlert.fulfilled, (state, { meta }) => {
        priceAlertsAdapter.removeOne(state, meta.arg.alertConfigId);
      })
      .addCase(deleteAllPriceAlertsByPlayerId.fulfilled, (state, { meta }) => {
        removeThoseOn(state, meta.arg.playerId);
      })
      .addCase(deleteAllPriceAlerts.fulfilled, priceAlertsAdapter.removeAll)
      .addMatcher(getPlayerPriceAlerts.fulfilled, (state, { payload, meta }) => {
        // These are all on him. One that is held besides was deleted, here or elsewhere.
        removeThoseOn(state, meta.arg.originalArgs.playerId);
        priceAlertsAdapter.upsertMany(state, wholeAlerts(payload));
      });
  },
});
