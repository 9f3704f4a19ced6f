import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { GameNotificationsRecord } from '@/records/notifications';
import { fetchGames } from '@/store/games/operationTypes';
import { getFootballGame } from '@/store/liveGames/operationTypes';
import { withoutAbsent } from '@/utils/withoutAbsent';
import * as types from './operationTypes';

/** Football's games alone: no other sport sends notifications. A change keeps the fields that it doesn't name. */
export const gameNotificationsAdapter = createEntityAdapter<GameNotificationsRecord>();
const { upsertMany, upsertOne } = gameNotificationsAdapter;

export const gameNotificationsSlice = createSlice({
  name: 'gameNotifications',
  initialState: gameNotificationsAdapter.getInitialState(),
  reducers: {
    updateGameNotifications: (state, { payload }: PayloadAction<Omit<GameNotificationsRecord, 'notified'>>) => {
      upsertOne(state, payload);
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload }) => {
        if (payload.sport !== Sports.VexaloFootball) return;
        const records = payload.games.map(({ game, notified }) => withoutAbsent({ id: game.GameId, notified }));
        upsertMany(state, records);
      })
      .addCase(getFootballGame.fulfilled, (state, { payload: { gameId, notified } }) => {
        upsertOne(state, withoutAbsent({ id: gameId, notified }));
      })
      .addCase(types.getGameNotifications.fulfilled, (state, { payload }) => {
        upsertOne(state, payload);
      })
      .addCase(types.toggleAllGameNotifications.fulfilled, (state, { payload }) => {
        upsertOne(state, payload);
      })
      .addCase(types.updateGameNotifications.fulfilled, (state, { payload }) => {
        upsertOne(state, payload);
      })
      .addCase(types.updateDefaultGameNotificationsSubscriptions.fulfilled, (state, { payload }) => {
        const { gamesIds, defaultGameNotifications: gameNotifications } = payload;
        const records = gamesIds.map((id) => ({ id, gameNotifications }));
        upsertMany(state, records);
      });
  },
});

export const { updateGameNotifications } = gameNotificationsSlice.actions;
