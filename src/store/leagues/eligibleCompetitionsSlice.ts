import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { EligibleCompetitionRecord } from '@/records/leagues';
import { followAnswer, type Answer } from '@/store/answer';
import { competitionsFetched } from './operationTypes';

export const eligibleCompetitionsAdapter = createEntityAdapter<EligibleCompetitionRecord>();

export const eligibleCompetitionsSlice = createSlice({
  name: 'eligibleCompetitions',
  initialState: eligibleCompetitionsAdapter.getInitialState({ answer: 'none' as Answer }),
  reducers: {},
  extraReducers: (listen) => {
    // Competitions that an answer leaves out stay.
    listen.addCase(competitionsFetched.fulfilled, (state, { payload: { competitions, sport } }) => {
      eligibleCompetitionsAdapter.setMany(
        state,
        competitions.map((competition) => ({ ...competition, sport })),
      );
    });
    followAnswer(listen, competitionsFetched);
  },
});
