import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { GameweekTournamentRecord } from '@/records/gameweeks';
import { fetchLeaderboard } from '@/store/results/operationTypes';
import { getFullTournamentId } from '@/utils/tournaments';
import { fetchGameweekTournaments } from './operationTypes';

export const gameweekTournamentsAdapter = createEntityAdapter<GameweekTournamentRecord, string>({
  selectId: getFullTournamentId,
});

export const gameweekTournamentsSlice = createSlice({
  name: 'gameweekTournaments',
  initialState: gameweekTournamentsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchGameweekTournaments.fulfilled, (state, { payload }) => {
        gameweekTournamentsAdapter.upsertMany(state, payload.tournaments);
      })
      .addCase(fetchLeaderboard.fulfilled, (state, { payload }) => {
        if (payload.tournament) gameweekTournamentsAdapter.upsertOne(state, payload.tournament);
      });
  },
});
