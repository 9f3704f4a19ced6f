import { createSlice, type UnknownAction } from '@reduxjs/toolkit';
import type { PlayerHasPriceAlertsRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';

export const playerHasPriceAlertsAdapter = recordCache<PlayerHasPriceAlertsRecord>(({ playerId }) => playerId);
const { upsertMany } = playerHasPriceAlertsAdapter;

/** Whether the manager has price alerts on a player, as the last answer told that named him. */
export const playerHasPriceAlertsSlice = createSlice({
  name: 'playerHasPriceAlerts',
  initialState: playerHasPriceAlertsAdapter.getInitialState(),
  reducers: {
    /** The manager has no price alert any more. */
    clearPlayersPriceAlerts: (state, action: UnknownAction) => {
      const players = Object.values(state.records).flatMap(Object.keys);
      const records = players.map((playerId) => ({ playerId, hasPriceAlerts: false }));
      upsertMany(state, records, momentOf(action));
    },
  },
  extraReducers: (listen) => keepBrought(listen, 'alerts', upsertMany),
});

export const { clearPlayersPriceAlerts } = playerHasPriceAlertsSlice.actions;
