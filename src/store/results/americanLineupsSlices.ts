import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { ManagerGameweekResultsRecord, AmericanLineupRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import {
  getFormattedLineupsResultsId,
  addLineupReducers,
  updateStandings,
  NO_LINEUP_RESPONSES,
} from './lineupsReducers';
import {
  fetchBaseballLineupsResults,
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
  getManagersTournamentPerformance,
  hideLineup,
  unHideLineup,
} from './operationTypes';

export const americanLineupsAdapter = createEntityAdapter<AmericanLineupRecord, string>({
  selectId: ({ lineup }) => lineup.lineupId,
});
/** Combined results of a manager's lineups, one record per manager and gameweek. */
export const americanLineupsRewardsAdapter = createEntityAdapter<ManagerGameweekResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

type OwnLineupsOperation = typeof getBasketballLineupsResults;
type ManagerLineupsQuery = typeof getManagerBasketballLineupsResults;

const createLineupsSlice = (
  name: string,
  fetchOwnLineups: OwnLineupsOperation,
  fetchManagerLineups?: ManagerLineupsQuery,
) =>
  createSlice({
    name,
    initialState: americanLineupsAdapter.getInitialState(NO_LINEUP_RESPONSES),
    reducers: {},
    extraReducers: (builder) => {
      builder
        .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          americanLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
        })
        .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          americanLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
        })
        .addCase(getManagersTournamentPerformance.fulfilled, updateStandings);
      addLineupReducers(
        builder,
        fetchOwnLineups,
        fetchManagerLineups,
        (state, { lineups: { lineups }, gameweek, managerSlug }) => {
          const gameweekNumber = gameweek.GwNumber;
          replaceMany(
            americanLineupsAdapter,
            state,
            (lineups ?? []).map((lineup) => ({ ...lineup, gameweekNumber, managerSlug })),
            (storedLineup) =>
              storedLineup.gameweekNumber === gameweekNumber && storedLineup.managerSlug === managerSlug,
          );
        },
      );
    },
  });

const createRewardsSlice = (
  name: string,
  fetchOwnLineups: OwnLineupsOperation,
  fetchManagerLineups?: ManagerLineupsQuery,
) =>
  createSlice({
    name,
    initialState: americanLineupsRewardsAdapter.getInitialState(NO_LINEUP_RESPONSES),
    reducers: {},
    extraReducers: (builder) =>
      addLineupReducers(
        builder,
        fetchOwnLineups,
        fetchManagerLineups,
        (state, { lineups: response, gameweek, managerSlug }) => {
          const { lineups, ...rewards } = response;
          const addedFields = { gameweekNumber: gameweek.GwNumber, managerSlug, lineupsCount: lineups?.length ?? 0 };
          americanLineupsRewardsAdapter.setOne(state, { ...rewards, ...addedFields });
        },
      ),
  });

export const basketballLineupsSlice = createLineupsSlice(
  'basketballLineupsResults',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const basketballLineupsRewardsSlice = createRewardsSlice(
  'basketballLineupsRewards',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const baseballLineupsResultsSlice = createLineupsSlice('baseballLineupsResults', fetchBaseballLineupsResults);
export const baseballLineupsRewardsSlice = createRewardsSlice('baseballLineupsRewards', fetchBaseballLineupsResults);
