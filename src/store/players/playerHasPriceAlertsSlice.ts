import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { PlayerHasPriceAlertsRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';

export const playerHasPriceAlertsAdapter = recordCache<PlayerHasPriceAlertsRecord>(({ playerId }) => playerId);
const { upsertMany } = playerHasPriceAlertsAdapter;

/** Whether the manager has price alerts on a player, as the last answer told that named him. */
export const playerHasPriceAlertsSlice = createSlice({
  name: 'playerHasPriceAlerts',
  initialState: {
    ...playerHasPriceAlertsAdapter.getInitialState(),
    /** Those whose alerts were deleted all at once, which can be undone. */
    cleared: [] as string[],
  },
  reducers: {
    /** The manager has no price alert any more. Some players may have been known by their alerts alone. */
    clearPlayersPriceAlerts: (state, action: PayloadAction<string[]>) => {
      const known = Object.values(state.records).flatMap((group) => Object.values(group));
      const ringing = known.filter(({ hasPriceAlerts }) => hasPriceAlerts).map(({ playerId }) => playerId);
      state.cleared = [...new Set([...ringing, ...action.payload])];
      const players = [...known.map(({ playerId }) => playerId), ...action.payload];
      const records = players.map((playerId) => ({ playerId, hasPriceAlerts: false }));
      upsertMany(state, records, momentOf(action));
    },
    /** They are all back. */
    restorePlayersPriceAlerts: (state, action: UnknownAction) => {
      const records = state.cleared.map((playerId) => ({ playerId, hasPriceAlerts: true }));
      upsertMany(state, records, momentOf(action));
      state.cleared = [];
    },
  },
  extraReducers: (listen) => keepBrought(listen, 'alerts', upsertMany),
});

export const { clearPlayersPriceAlerts, restorePlayersPriceAlerts } = playerHasPriceAlertsSlice.actions;
