import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupsResultsRecord } from '@/records/results';
import { getFormattedLineupsResults } from './footballResults';
import { getFormattedLineupsResultsId, keepLineups, NOTHING_TOLD } from './keepLineups';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';

export const footballLineupsResultsAdapter = createEntityAdapter<FootballLineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

/** One record for each manager and gameweek. */
export const footballLineupsResultsSlice = createSlice({
  name: 'footballLineupsResults',
  initialState: footballLineupsResultsAdapter.getInitialState(NOTHING_TOLD),
  reducers: {},
  extraReducers: (listen) =>
    keepLineups(listen, getFootballLineupsResults, getManagerFootballLineupsResults, (state, answered) => {
      const { lineups, gameweek, managerSlug } = answered;
      footballLineupsResultsAdapter.setOne(state, getFormattedLineupsResults(lineups, gameweek, managerSlug));
    }),
});
