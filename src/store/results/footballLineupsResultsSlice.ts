import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';
import type { FootballLineupsAnswer, FootballLineupsResultsRecord } from './records';

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

export const footballLineupsResultsAdapter = createEntityAdapter<FootballLineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

const keep = (
  state: EntityState<FootballLineupsResultsRecord, string>,
  { rewards_overview, divisions_change_map }: FootballLineupsAnswer,
  { GwNumber: gameweekNumber }: GameweekRecord,
  managerSlug: string,
) => {
  footballLineupsResultsAdapter.setOne(state, { gameweekNumber, managerSlug, rewards_overview, divisions_change_map });
};

/** One record for each manager and gameweek. */
export const footballLineupsResultsSlice = createSlice({
  name: 'footballLineupsResults',
  initialState: footballLineupsResultsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload: { lineups, gameweek, managerSlug } }) =>
        keep(state, lineups, gameweek, managerSlug),
      )
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload: { data }, meta }) => {
        const { gameweek, managerSlug } = meta.arg.originalArgs;
        if (data) keep(state, data, gameweek, managerSlug);
      });
  },
});
