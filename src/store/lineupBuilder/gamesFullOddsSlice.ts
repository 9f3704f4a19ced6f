import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { GameFullOddsRecord } from '@/records/lineupBuilder';
import { fetchTeamsStats } from './operationTypes';

export const gamesFullOddsAdapter = createEntityAdapter<GameFullOddsRecord, string>({
  selectId: ({ gameId }) => gameId,
});

export const gamesFullOddsSlice = createSlice({
  name: 'gamesFullOdds',
  initialState: gamesFullOddsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
      const oddsEntries = Object.entries(gamesStats?.full_odds ?? {});
      gamesFullOddsAdapter.setMany(
        state,
        oddsEntries.map(([gameId, odds]) => ({ ...odds, gameId, gameweekId })),
      );
    });
  },
});
