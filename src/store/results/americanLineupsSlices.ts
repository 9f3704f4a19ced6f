import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { LineupsResultsRecord, AmericanLineupRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { getFormattedLineupsResultsId, keepLineups, keepStandings, NOTHING_TOLD } from './keepLineups';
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
/** What the lineups of a manager in a gameweek have in common. */
export const americanLineupsRewardsAdapter = createEntityAdapter<LineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

type Own = typeof getBasketballLineupsResults;
type Anyones = typeof getManagerBasketballLineupsResults;

const lineupsSlice = (name: string, own: Own, anyones?: Anyones) =>
  createSlice({
    name,
    initialState: americanLineupsAdapter.getInitialState(NOTHING_TOLD),
    reducers: {},
    extraReducers: (listen) => {
      listen
        .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          americanLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
        })
        .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          americanLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
        })
        .addCase(getManagersTournamentPerformance.fulfilled, keepStandings);
      keepLineups(listen, own, anyones, (state, { lineups: { lineups }, gameweek, managerSlug }) => {
        const gameweekNumber = gameweek.GwNumber;
        replaceMany(
          americanLineupsAdapter,
          state,
          (lineups ?? []).map((lineup) => ({ ...lineup, gameweekNumber, managerSlug })),
          (one) => one.gameweekNumber === gameweekNumber && one.managerSlug === managerSlug,
        );
      });
    },
  });

const rewardsSlice = (name: string, own: Own, anyones?: Anyones) =>
  createSlice({
    name,
    initialState: americanLineupsRewardsAdapter.getInitialState(NOTHING_TOLD),
    reducers: {},
    extraReducers: (listen) =>
      keepLineups(listen, own, anyones, (state, { lineups: answer, gameweek, managerSlug }) => {
        const { lineups, ...rewards } = answer;
        const common = { gameweekNumber: gameweek.GwNumber, managerSlug, lineupsCount: lineups?.length ?? 0 };
        americanLineupsRewardsAdapter.setOne(state, { ...rewards, ...common });
      }),
  });

export const basketballLineupsSlice = lineupsSlice(
  'basketballLineupsResults',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const basketballLineupsRewardsSlice = rewardsSlice(
  'basketballLineupsRewards',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const baseballLineupsResultsSlice = lineupsSlice('baseballLineupsResults', fetchBaseballLineupsResults);
export const baseballLineupsRewardsSlice = rewardsSlice('baseballLineupsRewards', fetchBaseballLineupsResults);
