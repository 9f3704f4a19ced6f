import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { CardSeasonRecord } from '@/records/leagues';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { seasonsFetched } from './operationTypes';

/** Sorted with the latest season first. */
export const seasonsAdapter = createEntityAdapter<CardSeasonRecord>({
  sortComparer: (a, b) => (a.value < b.value ? 1 : -1),
});

export const seasonsSlice = createSlice({
  name: 'seasons',
  initialState: seasonsAdapter.getInitialState({ status: 'idle' as RequestStatus }),
  reducers: { clearSeasons: seasonsAdapter.removeAll },
  extraReducers: (builder) => {
    // Seasons that are missing from a response are kept.
    builder.addCase(seasonsFetched.fulfilled, (state, { payload, meta }) => {
      const seasons = payload.map(String);
      seasonsAdapter.upsertMany(
        state,
        seasons.map((season) => ({ id: season, value: season, sport: meta.arg.sport })),
      );
    });
    trackStatus(builder, seasonsFetched);
  },
});
