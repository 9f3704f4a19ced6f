import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { GameOddsRecord } from '@/records/lineupBuilder';
import { followAnswer, type Answer } from '@/store/answer';
import { fetchTeamsStats } from './operationTypes';

export const gamesOddsAdapter = createEntityAdapter<GameOddsRecord>();

export const gamesOddsSlice = createSlice({
  name: 'gamesOdds',
  initialState: gamesOddsAdapter.getInitialState({ answer: 'none' as Answer }),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
      const games = Object.entries(gamesStats?.odds ?? {});
      gamesOddsAdapter.setMany(
        state,
        games.map(([id, odds]) => ({ ...odds, id, gameweekId })),
      );
    });
    followAnswer(listen, fetchTeamsStats);
  },
});
