import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { priceAlertsAdapter } from './priceAlertsSlice';
import type { PriceAlertRecord } from './records';

export const { selectAll: selectAllPriceAlerts } = priceAlertsAdapter.getSelectors(
  (state: RootState) => state.priceAlerts,
);
export const selectPriceAlertById = (state: RootState, alertConfigId: string): PriceAlertRecord | undefined =>
  state.priceAlerts.entities[alertConfigId];

/** The ids of the players whom the alerts watch. */
export const selectWatchedPlayers = createSelector(
  selectAllPriceAlerts,
  (alerts) => new Set(alerts.map(({ playerIds }) => playerIds[0])),
);
