import type { UnknownAction } from '@reduxjs/toolkit';
import type { AlertPrices, FloorPricesRecord } from '@/records/priceAlerts';
import { momentOf } from '@/store/moments';
import { recordCache, type RecordCache } from '@/store/recordCache';

/** Of floor prices and of valuations. */
export const alertPricesAdapter = recordCache<FloorPricesRecord>(({ playerId }) => playerId);

export const keepPrices = (
  state: RecordCache<FloorPricesRecord>,
  byPlayer: Record<string, AlertPrices | undefined> | null | undefined,
  answer: UnknownAction,
) => {
  // Without a price a player still has his place, so that an older price goes.
  const records = Object.entries(byPlayer ?? {}).map(([playerId, scarcities = {}]) => ({ playerId, scarcities }));
  alertPricesAdapter.setMany(state, records, momentOf(answer));
};
