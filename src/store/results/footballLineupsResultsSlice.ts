import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupsResultsRecord } from '@/records/results';
import { getFormattedLineupsResults } from './footballResults';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

export const footballLineupsResultsAdapter = createEntityAdapter<FootballLineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

/** One record for each manager and gameweek. */
export const footballLineupsResultsSlice = createSlice({
  name: 'footballLineupsResults',
  initialState: footballLineupsResultsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload: { lineups, gameweek, managerSlug } }) => {
        footballLineupsResultsAdapter.setOne(state, getFormattedLineupsResults(lineups, gameweek, managerSlug));
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload, meta }) => {
        const { gameweek, managerSlug } = meta.arg.originalArgs;
        footballLineupsResultsAdapter.setOne(state, getFormattedLineupsResults(payload, gameweek, managerSlug));
      });
  },
});
