import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { TeamStandingRecord } from '@/records/lineupBuilder';
import { fetchTeamsStats } from './operationTypes';

export const getStandingId = (gameweekId: string, teamId: string, competitionSlug = '') =>
  `${gameweekId} ${teamId}${competitionSlug}`;
export const teamStandingsAdapter = createEntityAdapter<TeamStandingRecord>();

export const teamStandingsSlice = createSlice({
  name: 'teamsStandings',
  initialState: teamStandingsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchTeamsStats.fulfilled, (state, { payload: { gameweekId, gamesStats } }) => {
      const standings = Object.entries(gamesStats?.standings ?? {});
      teamStandingsAdapter.setMany(
        state,
        standings.map(([standingKey, standing]) => ({ ...standing, id: getStandingId(gameweekId, standingKey) })),
      );
    });
  },
});
