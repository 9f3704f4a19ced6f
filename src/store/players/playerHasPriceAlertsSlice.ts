import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { PlayerHasPriceAlertsRecord } from '@/records/players';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';

export const playerHasPriceAlertsAdapter = createRecordCacheAdapter<PlayerHasPriceAlertsRecord>(
  ({ playerId }) => playerId,
);
const { upsertMany } = playerHasPriceAlertsAdapter;

/** Whether the user has price alerts for a player, according to the last response that included the player. */
export const playerHasPriceAlertsSlice = createSlice({
  name: 'playerHasPriceAlerts',
  initialState: {
    ...playerHasPriceAlertsAdapter.getInitialState(),
    /** Ids of the players whose alerts were all deleted at once, in case the user undoes this. */
    clearedPlayerIds: [] as string[],
  },
  reducers: {
    /**
     * Called when all price alerts have been deleted. The payload contains the ids of the players with alerts in
     * `priceAlertsSlice`, because some of them may not be stored here yet.
     */
    clearPlayersPriceAlerts: (state, action: PayloadAction<string[]>) => {
      const storedRecords = Object.values(state.records).flatMap((group) => Object.values(group));
      const playerIdsWithAlerts = storedRecords
        .filter(({ hasPriceAlerts }) => hasPriceAlerts)
        .map(({ playerId }) => playerId);
      state.clearedPlayerIds = [...new Set([...playerIdsWithAlerts, ...action.payload])];
      const playerIds = [...storedRecords.map(({ playerId }) => playerId), ...action.payload];
      const records = playerIds.map((playerId) => ({ playerId, hasPriceAlerts: false }));
      upsertMany(state, records, getSequenceNumber(action));
    },
    /** Called when the user undoes the deletion of all price alerts. */
    restorePlayersPriceAlerts: (state, action: UnknownAction) => {
      const records = state.clearedPlayerIds.map((playerId) => ({ playerId, hasPriceAlerts: true }));
      upsertMany(state, records, getSequenceNumber(action));
      state.clearedPlayerIds = [];
    },
  },
  extraReducers: (builder) => collectRecords(builder, 'alerts', upsertMany),
});

export const { clearPlayersPriceAlerts, restorePlayersPriceAlerts } = playerHasPriceAlertsSlice.actions;
