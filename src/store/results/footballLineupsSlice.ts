import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { getFootballLineupsResults, getManagerFootballLineupsResults } from './operationTypes';
import type { FootballLineupRecord, FootballLineupsAnswer } from './records';

export const footballLineupsAdapter = createEntityAdapter<FootballLineupRecord, string>({
  selectId: ({ lineup }) => lineup.LineupId,
});

const keep = (
  state: EntityState<FootballLineupRecord, string>,
  { lineups = [] }: FootballLineupsAnswer,
  { GwNumber: gameweekNumber }: GameweekRecord,
  managerSlug: string,
) => {
  footballLineupsAdapter.setMany(
    state,
    lineups.map((lineup) => ({ ...lineup, gameweekNumber, managerSlug })),
  );
};

/** The football lineups of every manager and gameweek that was looked at. */
export const footballLineupsSlice = createSlice({
  name: 'footballLineups',
  initialState: footballLineupsAdapter.getInitialState(),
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
