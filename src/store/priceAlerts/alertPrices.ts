import { createEntityAdapter, type EntityState } from '@reduxjs/toolkit';
import type { AlertPrices, FloorPricesRecord } from '@/records/priceAlerts';

/** Of floor prices and of valuations. */
export const alertPricesAdapter = createEntityAdapter<FloorPricesRecord, string>({
  selectId: ({ playerId }) => playerId,
});

export const keepPrices = (
  state: EntityState<FloorPricesRecord, string>,
  byPlayer: Record<string, AlertPrices> | null | undefined,
) => {
  const records = Object.entries(byPlayer ?? {}).map(([playerId, scarcities]) => ({ playerId, scarcities }));
  alertPricesAdapter.setMany(state, records);
};
