import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupsResultsRecord } from '@/records/results';
import { getFormattedLineupsResults } from './footballResults';
import { getFormattedLineupsResultsId, addLineupReducers, NO_LINEUP_RESPONSES } from './lineupsReducers';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';

export const footballLineupsResultsAdapter = createEntityAdapter<FootballLineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

/** Combined results of a manager's lineups, one record per manager and gameweek. */
export const footballLineupsResultsSlice = createSlice({
  name: 'footballLineupsResults',
  initialState: footballLineupsResultsAdapter.getInitialState(NO_LINEUP_RESPONSES),
  reducers: {},
  extraReducers: (builder) =>
    addLineupReducers(builder, getFootballLineupsResults, getManagerFootballLineupsResults, (state, result) => {
      const { lineups, gameweek, managerSlug } = result;
      footballLineupsResultsAdapter.setOne(state, getFormattedLineupsResults(lineups, gameweek, managerSlug));
    }),
});
