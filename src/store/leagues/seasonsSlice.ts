import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { CardSeasonRecord } from '@/records/leagues';
import { followAnswer, type Answer } from '@/store/answer';
import { seasonsFetched } from './operationTypes';

/** The latest season comes first. */
export const seasonsAdapter = createEntityAdapter<CardSeasonRecord>({
  sortComparer: (one, other) => (one.value < other.value ? 1 : -1),
});

export const seasonsSlice = createSlice({
  name: 'seasons',
  initialState: seasonsAdapter.getInitialState({ answer: 'none' as Answer }),
  reducers: { clearSeasons: seasonsAdapter.removeAll },
  extraReducers: (listen) => {
    // Seasons that an answer leaves out stay.
    listen.addCase(seasonsFetched.fulfilled, (state, { payload, meta }) => {
      const seasons = payload.map(String);
      seasonsAdapter.upsertMany(
        state,
        seasons.map((season) => ({ id: season, value: season, sport: meta.arg.sport })),
      );
    });
    followAnswer(listen, seasonsFetched);
  },
});
