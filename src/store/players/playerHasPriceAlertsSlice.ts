import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlayerHasPriceAlertsRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const playerHasPriceAlertsAdapter = recordCache<PlayerHasPriceAlertsRecord>(({ playerId }) => playerId);
const { upsertMany } = playerHasPriceAlertsAdapter;

/** Whether the manager has price alerts on a player, as the last answer told that named him. */
export const playerHasPriceAlertsSlice = createSlice({
  name: 'playerHasPriceAlerts',
  initialState: playerHasPriceAlertsAdapter.getInitialState(),
  reducers: {
    upsertPlayersHavePriceAlerts: (state, { payload }: PayloadAction<PlayerHasPriceAlertsRecord[]>) =>
      upsertMany(state, payload),
    /** The manager has no price alert any more. */
    clearPlayersPriceAlerts: (state) => {
      for (const group of Object.values(state.records))
        for (const player of Object.values(group)) player.hasPriceAlerts = false;
    },
  },
  extraReducers: (listen) => keepBrought(listen, 'alerts', upsertMany),
});

export const { upsertPlayersHavePriceAlerts, clearPlayersPriceAlerts } = playerHasPriceAlertsSlice.actions;
