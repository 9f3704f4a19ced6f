import { createSlice } from '@reduxjs/toolkit';
import type { Availability, PlayerStatusRecord } from '@/records/players';
import { fetchGameweekPerformers } from '@/store/analysis/operationTypes';
import { fetchGames, getFootballGame, getPlayerStats } from '@/store/games/operationTypes';
import { recordCache } from '@/store/recordCache';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from '@/store/results/operationTypes';

export const playerStatusAdapter = recordCache<PlayerStatusRecord>(({ playerId }) => playerId);
const { upsertMany } = playerStatusAdapter;

const byPlayer = (statuses: Record<string, Availability> | null | undefined) =>
  Object.entries(statuses ?? {}).map(([playerId, status]) => ({ ...status, playerId }));

/** Whether football players can play, as the last answer told. */
export const playerStatusSlice = createSlice({
  name: 'playerStatus',
  initialState: playerStatusAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload }) =>
        upsertMany(state, byPlayer(payload.lineups.playerStatuses)),
      )
      .addCase(fetchGames.fulfilled, (state, { payload }) => {
        const rows = Object.values(payload.playersMap).flatMap((players) => players ?? []);
        upsertMany(
          state,
          rows.map(({ playerStatus }) => playerStatus),
        );
      })
      .addCase(fetchGameweekPerformers.fulfilled, (state, { payload }) => {
        const statuses = payload.performers?.map(
          ({ player, playerStatus }) => playerStatus && { ...playerStatus, playerId: player.PlayerId },
        );
        upsertMany(state, statuses);
      })
      .addCase(getFootballGame.fulfilled, (state, { payload }) => {
        if ('allPlayerStatuses' in payload) upsertMany(state, payload.allPlayerStatuses);
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload }) =>
        upsertMany(state, byPlayer(payload.data?.playerStatuses)),
      )
      .addMatcher(getPlayerStats.fulfilled, (state, { payload: { player, playerStatus } }) => {
        if (player && playerStatus) upsertMany(state, [{ ...playerStatus, playerId: player.playerId }]);
      });
  },
});
