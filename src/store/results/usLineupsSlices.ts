import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { LineupsResultsRecord, USLineupsAnswer, USSportsLineupRecord } from '@/records/results';
import { replaceMany } from '@/store/replaceMany';
import { getFormattedLineupsResultsId } from './footballLineupsResultsSlice';
import {
  fetchBaseballLineupsResults,
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
  hideLineup,
  unHideLineup,
  type LineupsOfManager,
} from './operationTypes';

export const usLineupsAdapter = createEntityAdapter<USSportsLineupRecord, string>({
  selectId: ({ lineup }) => lineup.lineupId,
});
/** What the lineups of a manager in a gameweek have in common. */
export const usLineupsRewardsAdapter = createEntityAdapter<LineupsResultsRecord, string>({
  selectId: ({ gameweekNumber, managerSlug }) => getFormattedLineupsResultsId(gameweekNumber, managerSlug),
});

type Answered = LineupsOfManager<USLineupsAnswer>;
const lineupsIn = ({ lineups: { lineups }, gameweek, managerSlug }: Answered): USSportsLineupRecord[] =>
  (lineups ?? []).map((lineup) => ({ ...lineup, gameweekNumber: gameweek.GwNumber, managerSlug }));
/** A manager's lineups of a gameweek always come whole. */
const replace = (state: EntityState<USSportsLineupRecord, string>, answered: Answered) =>
  replaceMany(
    usLineupsAdapter,
    state,
    lineupsIn(answered),
    (one) => one.gameweekNumber === answered.gameweek.GwNumber && one.managerSlug === answered.managerSlug,
  );
const rewardsIn = ({ lineups: answer, gameweek, managerSlug }: Answered): LineupsResultsRecord => {
  const { lineups, ...rewards } = answer;
  return { ...rewards, gameweekNumber: gameweek.GwNumber, managerSlug, lineupsCount: lineups?.length ?? 0 };
};

const keepLineups = (
  name: string,
  own: typeof getBasketballLineupsResults,
  others?: typeof getManagerBasketballLineupsResults,
) =>
  createSlice({
    name,
    initialState: usLineupsAdapter.getInitialState(),
    reducers: {},
    extraReducers: (listen) => {
      listen
        .addCase(own.fulfilled, (state, { payload }) => {
          replace(state, payload);
        })
        .addCase(hideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          usLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: true } });
        })
        .addCase(unHideLineup.fulfilled, (state, { payload: { lineupId } }) => {
          usLineupsAdapter.updateOne(state, { id: lineupId, changes: { hidden: false } });
        });
      if (!others) return;
      listen.addMatcher(others.fulfilled, (state, { payload, meta }) => {
        replace(state, { lineups: payload, ...meta.arg.originalArgs });
      });
    },
  });

const keepRewards = (
  name: string,
  own: typeof getBasketballLineupsResults,
  others?: typeof getManagerBasketballLineupsResults,
) =>
  createSlice({
    name,
    initialState: usLineupsRewardsAdapter.getInitialState(),
    reducers: {},
    extraReducers: (listen) => {
      listen.addCase(own.fulfilled, (state, { payload }) => {
        usLineupsRewardsAdapter.setOne(state, rewardsIn(payload));
      });
      if (!others) return;
      listen.addMatcher(others.fulfilled, (state, { payload, meta }) => {
        usLineupsRewardsAdapter.setOne(state, rewardsIn({ lineups: payload, ...meta.arg.originalArgs }));
      });
    },
  });

export const basketballLineupsSlice = keepLineups(
  'basketballLineupsResults',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const basketballLineupsRewardsSlice = keepRewards(
  'basketballLineupsRewards',
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
);
export const baseballLineupsResultsSlice = keepLineups('baseballLineupsResults', fetchBaseballLineupsResults);
export const baseballLineupsRewardsSlice = keepRewards('baseballLineupsRewards', fetchBaseballLineupsResults);
