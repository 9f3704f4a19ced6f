import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { Sports } from '@/constants/sports';
import type { GameNotificationSettingsRecord, GameNotificationsRecord } from '@/records/notifications';
import { fetchGames } from '@/store/games/operationTypes';
import { getFootballGame } from '@/store/liveGames/operationTypes';
import { arrivalOf, momentOf } from '@/store/moments';
import { recordCache, type RecordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';
import * as types from './operationTypes';

interface GameNotifications extends GameNotificationsRecord {
  /** The manager has changed them, and the server doesn't have it yet: what it answers until then is out of date. */
  isUnsaved?: boolean;
  /** What the server has meanwhile. */
  saved?: GameNotificationSettingsRecord;
  /** What is on could not be had. */
  hasFailed?: boolean;
}
export const gameNotificationsAdapter = recordCache<GameNotifications>(({ id }) => id);
const { selectById, upsertMany } = gameNotificationsAdapter;

/** A newer change may show by now, which the next save brings along. */
const endSave = (state: RecordCache<GameNotifications>, id: string, sent: GameNotificationSettingsRecord) => {
  const isUnsaved = !shallowEqual(selectById(state, id)?.gameNotifications, sent);
  upsertMany(state, [{ id, isUnsaved, saved: sent }]);
};

/** Football's games alone: no other sport sends notifications. A change keeps the fields that it doesn't name. */
export const gameNotificationsSlice = createSlice({
  name: 'gameNotifications',
  initialState: gameNotificationsAdapter.getInitialState(),
  reducers: {
    updateGameNotifications: (state, action: PayloadAction<Omit<GameNotificationsRecord, 'notified'>>) => {
      const { isUnsaved, saved, gameNotifications } = selectById(state, action.payload.id) ?? {};
      const change = { ...action.payload, isUnsaved: true, saved: isUnsaved ? saved : gameNotifications };
      upsertMany(state, [change], arrivalOf(action));
    },
    takeBackGameNotifications: (state, { payload: id }: PayloadAction<string>) => {
      upsertMany(state, [{ id, isUnsaved: false, gameNotifications: selectById(state, id)?.saved }]);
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
        if (!selectById(state, payload.id)?.isUnsaved) upsertMany(state, [payload]);
      })
      .addCase(types.toggleAllGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], arrivalOf(action));
        endSave(state, action.payload.id, action.payload.gameNotifications);
      })
      .addCase(types.updateGameNotifications.fulfilled, (state, action) => {
        upsertMany(state, [action.payload], arrivalOf(action));
        endSave(state, action.payload.id, action.meta.arg.gameNotifications);
      })
      .addCase(types.updateDefaultGameNotificationsSubscriptions.fulfilled, (state, action) => {
        const { gamesIds, defaultGameNotifications: gameNotifications } = action.payload;
        const records = gamesIds.map((id) => ({ id, gameNotifications }));
        upsertMany(state, records, arrivalOf(action));
      });
  },
});

export const { takeBackGameNotifications, updateGameNotifications } = gameNotificationsSlice.actions;
