import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import { fetchTeamsStats } from '@/store/lineupBuilder/operationTypes';

export const nextGamesAdapter = createEntityAdapter<NextGameRecord>();

/** The last known next game of each team. */
export const nextGamesSlice = createSlice({
  name: 'nextGames',
  initialState: nextGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
      const games = Object.entries(gamesStats?.games ?? {}).map(([id, game]) => ({ ...game, id, gameweekId }));
      nextGamesAdapter.setMany(state, games);
    });
  },
});
