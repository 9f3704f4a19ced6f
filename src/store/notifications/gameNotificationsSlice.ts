import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { GameNotificationsRecord } from '@/records/notifications';
import { fetchGames } from '@/store/games/operationTypes';
import { getFootballGame } from '@/store/liveGames/operationTypes';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getArrivalNumber, getSequenceNumber } from '@/store/sequence';
import { omitUndefined } from '@/utils/omitUndefined';
import * as types from './operationTypes';

interface GameNotifications extends GameNotificationsRecord {
  /** Whether the last request for the settings failed. */
  hasFailed?: boolean;
}
export const gameNotificationsAdapter = createRecordCacheAdapter<GameNotifications>(({ id }) => id);
const { upsertMany } = gameNotificationsAdapter;

/**
 * Notification settings of football games. Games of other sports have no notifications. Updates are merged into the
 * stored settings.
 */
export const gameNotificationsSlice = createSlice({
  name: 'gameNotifications',
  initialState: gameNotificationsAdapter.getInitialState(),
  reducers: {
    /** Shows a change before it is saved, or reverts it if `unsaved` is `undefined`. */
    setUnsaved: (state, { payload }: PayloadAction<Pick<GameNotificationsRecord, 'id' | 'unsaved'>>) => {
      upsertMany(state, [payload]);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchGames.fulfilled, (state, action) => {
        if (action.payload.sport !== Sports.VexaloFootball) return;
        const records = action.payload.games.map(({ game, notified }) => omitUndefined({ id: game.GameId, notified }));
        upsertMany(state, records, getSequenceNumber(action));
      })
      .addCase(getFootballGame.fulfilled, (state, action) => {
        const { gameId, notified } = action.payload;
        upsertMany(state, [omitUndefined({ id: gameId, notified })], getSequenceNumber(action));
      })
      .addCase(types.getGameNotifications.pending, (state, { meta }) => {
        upsertMany(state, [{ id: meta.arg, hasFailed: false }]);
      })
      .addCase(types.getGameNotifications.rejected, (state, { meta }) => {
        upsertMany(state, [{ id: meta.arg, hasFailed: true }]);
      })
      .addCase(types.getGameNotifications.fulfilled, (state, { payload }) => {
        // Stored without a sequence number. With one, a games list that was requested later would make the settings
        // look outdated, although lists don't contain settings.
        upsertMany(state, [payload]);
      })
      .addCase(types.toggleAllGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], getArrivalNumber(action));
      })
      .addCase(types.updateGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], getArrivalNumber(action));
      })
      .addCase(types.updateDefaultGameNotificationsSubscriptions.fulfilled, (state, action) => {
        const { gamesIds, defaultGameNotifications: gameNotifications } = action.payload;
        const records = gamesIds.map((id) => ({ id, gameNotifications }));
        upsertMany(state, records, getArrivalNumber(action));
      });
  },
});

export const { setUnsaved } = gameNotificationsSlice.actions;
