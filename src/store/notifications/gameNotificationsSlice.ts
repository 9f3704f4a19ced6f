import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { GameNotificationsRecord } from '@/records/notifications';
import { fetchGames } from '@/store/games/operationTypes';
import { getFootballGame } from '@/store/liveGames/operationTypes';
import { arrivalOf, momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';
import * as types from './operationTypes';

interface GameNotifications extends GameNotificationsRecord {
  /** What is on could not be had. */
  hasFailed?: boolean;
}
export const gameNotificationsAdapter = recordCache<GameNotifications>(({ id }) => id);
const { upsertMany } = gameNotificationsAdapter;

/** Football's games alone: no other sport sends notifications. A change keeps the fields that it doesn't name. */
export const gameNotificationsSlice = createSlice({
  name: 'gameNotifications',
  initialState: gameNotificationsAdapter.getInitialState(),
  reducers: {
    /** Shows a change at once, or takes it back where it names none. */
    setUnsaved: (state, { payload }: PayloadAction<Pick<GameNotificationsRecord, 'id' | 'unsaved'>>) => {
      upsertMany(state, [payload]);
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, action) => {
        if (action.payload.sport !== Sports.VexaloFootball) return;
        const records = action.payload.games.map(({ game, notified }) => withoutAbsent({ id: game.GameId, notified }));
        upsertMany(state, records, momentOf(action));
      })
      .addCase(getFootballGame.fulfilled, (state, action) => {
        const { gameId, notified } = action.payload;
        upsertMany(state, [withoutAbsent({ id: gameId, notified })], momentOf(action));
      })
      .addCase(types.getGameNotifications.pending, (state, { meta }) => {
        upsertMany(state, [{ id: meta.arg, hasFailed: false }]);
      })
      .addCase(types.getGameNotifications.rejected, (state, { meta }) => {
        upsertMany(state, [{ id: meta.arg, hasFailed: true }]);
      })
      .addCase(types.getGameNotifications.fulfilled, (state, { payload }) => {
        // Without its moment: a list that was asked for since tells nothing of the settings.
        upsertMany(state, [payload]);
      })
      .addCase(types.toggleAllGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], arrivalOf(action));
      })
      .addCase(types.updateGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], arrivalOf(action));
      })
      .addCase(types.updateDefaultGameNotificationsSubscriptions.fulfilled, (state, action) => {
        const { gamesIds, defaultGameNotifications: gameNotifications } = action.payload;
        const records = gamesIds.map((id) => ({ id, gameNotifications }));
        upsertMany(state, records, arrivalOf(action));
      });
  },
});

export const { setUnsaved } = gameNotificationsSlice.actions;
