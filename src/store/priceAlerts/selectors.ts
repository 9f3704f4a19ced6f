import { createSelector } from '@reduxjs/toolkit';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { FloorPricesRecord, LastValuationsRecord, PriceAlertRecord } from '@/records/priceAlerts';
import type { RootState } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { alertPricesAdapter } from './alertPrices';
import { priceAlertsAdapter } from './priceAlertsSlice';

export const { selectAll: selectAllPriceAlerts } = priceAlertsAdapter.getSelectors(
  (state: RootState) => state.priceAlerts,
);
export const selectPriceAlertById = (state: RootState, alertConfigId: string): PriceAlertRecord | undefined =>
  state.priceAlerts.entities[alertConfigId];

export const selectPlayerIdsWithPriceAlerts = createSelector(
  selectAllPriceAlerts,
  (alerts) => new Set(alerts.flatMap(({ playerIds }) => playerIds.slice(0, 1))),
);

const EARLIEST_DATE = '1970-01-01';
/** The player's alerts, sorted by when they last fired, the latest first. Alerts that have never fired come last. */
export const selectPriceAlertsForPlayer = createSelector(
  [selectAllPriceAlerts, (_: RootState, playerId: string) => playerId],
  (alerts, playerId) =>
    alerts
      .filter(({ playerIds }) => playerIds[0] === playerId)
      .sort((a, b) => Date.parse(b.lastSent || EARLIEST_DATE) - Date.parse(a.lastSent || EARLIEST_DATE)),
);

export const selectFloorPricesByPlayerId = (state: RootState, playerId: string): FloorPricesRecord | undefined =>
  alertPricesAdapter.selectById(state.floorPrices, playerId);
export const selectLastValuationsByPlayerId = (state: RootState, playerId: string): LastValuationsRecord | undefined =>
  alertPricesAdapter.selectById(state.lastValuations, playerId);

const createPriceSelector =
  (selectPrices: typeof selectFloorPricesByPlayerId) =>
  (state: RootState, playerId: string, scarcity: TradableUppercaseScarcities): number =>
    selectPrices(state, playerId)?.scarcities[scarcity]?.[selectMainCurrency(state)] ?? -1;
/** The player's floor price in the user's main currency, or -1 if it isn't known. */
export const selectPlayerFloorPrice = createPriceSelector(selectFloorPricesByPlayerId);
export const selectPlayerLastValuation = createPriceSelector(selectLastValuationsByPlayerId);
