import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { fetchImpactPlayersForCompetition } from './operationTypes';

export const impactPlayersAdapter = createEntityAdapter<ImpactPlayerRecord>();

/** Of the players of one tournament in one gameweek. */
export const getImpactPlayersIds = ({ ids }: { ids: readonly string[] }, divisionId: string) =>
  ids.filter((id) => id.endsWith(divisionId));

const initialState = impactPlayersAdapter.getInitialState({
  answer: 'none' as Answer,
  /** Of the list that was asked for last. */
  endReached: true,
});

/** The rows of the list, for every tournament and gameweek that was looked at. The landing page keeps its own. */
export const impactPlayersSlice = createSlice({
  name: 'impactPlayers',
  initialState,
  reducers: { clearImpactPlayers: () => initialState },
  extraReducers: (listen) => {
    listen.addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload }) => {
      if (payload.isLandingPage) return;
      const rows = payload.data?.map((row) => ({ ...row, id: row.player.PlayerId + payload.divisionId }));
      if (!payload.offset) impactPlayersAdapter.removeMany(state, getImpactPlayersIds(state, payload.divisionId));
      impactPlayersAdapter.setMany(state, rows ?? []);
      state.endReached = (rows ?? []).length < IMPACT_PLAYERS_DISPLAYED_BATCH;
    });
    followAnswer(listen, fetchImpactPlayersForCompetition, ({ isLandingPage }) => !isLandingPage);
  },
});

export const { clearImpactPlayers } = impactPlayersSlice.actions;
