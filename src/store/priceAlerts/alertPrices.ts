import type { UnknownAction } from '@reduxjs/toolkit';
import type { PricesByScarcity, FloorPricesRecord } from '@/records/priceAlerts';
import { createRecordCacheAdapter, type RecordCache } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';

/** Stores prices by player. Shared by the slices for floor prices and for latest valuations. */
export const alertPricesAdapter = createRecordCacheAdapter<FloorPricesRecord>(({ playerId }) => playerId);

export const storeAlertPrices = (
  state: RecordCache<FloorPricesRecord>,
  pricesByPlayer: Record<string, PricesByScarcity | undefined> | null | undefined,
  action: UnknownAction,
) => {
  // A player without prices gets an empty record, which replaces any older prices.
  const records = Object.entries(pricesByPlayer ?? {}).map(([playerId, scarcities = {}]) => ({ playerId, scarcities }));
  alertPricesAdapter.setMany(state, records, getSequenceNumber(action));
};
