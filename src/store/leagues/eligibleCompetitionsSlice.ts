import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EligibleCompetitionRecord } from '@/records/leagues';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { competitionsFetched } from './operationTypes';

export const eligibleCompetitionsAdapter = createEntityAdapter<EligibleCompetitionRecord>();

export const eligibleCompetitionsSlice = createSlice({
  name: 'eligibleCompetitions',
  initialState: eligibleCompetitionsAdapter.getInitialState({ status: 'idle' as RequestStatus }),
  reducers: {},
  extraReducers: (builder) => {
    // Competitions that are missing from a response are kept.
    builder.addCase(competitionsFetched.fulfilled, (state, { payload: { competitions, sport } }) => {
      eligibleCompetitionsAdapter.setMany(
        state,
        competitions.map((competition) => ({ ...competition, sport })),
      );
    });
    trackStatus(builder, competitionsFetched);
  },
});
