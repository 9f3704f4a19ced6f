import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { fetchImpactPlayersForCompetition } from './operationTypes';

export const impactPlayersAdapter = createEntityAdapter<ImpactPlayerRecord>();

/** The rows of the list, for every tournament and gameweek that was looked at. The landing page keeps its own. */
export const impactPlayersSlice = createSlice({
  name: 'impactPlayers',
  initialState: impactPlayersAdapter.getInitialState(),
  reducers: { clearImpactPlayers: impactPlayersAdapter.removeAll },
  extraReducers: (listen) => {
    listen.addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload }) => {
      if (payload.isLandingPage) return;
      const rows = payload.data?.map((row) => ({ ...row, id: row.player.PlayerId + payload.divisionId }));
      impactPlayersAdapter.setMany(state, rows ?? []);
    });
  },
});

export const { clearImpactPlayers } = impactPlayersSlice.actions;
