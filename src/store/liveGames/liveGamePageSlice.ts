import { createEntityAdapter, createSlice, isAnyOf, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import type { GameTeams } from '@/constants/liveGames';
import type { LiveGamePageRecord } from '@/records/liveGames';
import { getBaseballGame, getBaseballGamePlays, getBasketballGame, getFootballGame } from './operationTypes';

const liveGamePageAdapter = createEntityAdapter<LiveGamePageRecord>();

type LiveGamePages = EntityState<LiveGamePageRecord, string>;
interface AboutGame {
  meta: { arg: string };
}

/** Each game that was opened since the app started. Only such a game can have a side chosen. */
export const liveGamePageSlice = createSlice({
  name: 'liveGamePage',
  initialState: liveGamePageAdapter.getInitialState(),
  reducers: {
    setLiveGamePageSelectedTab: (
      state,
      { payload: { id, selectedTab } }: PayloadAction<{ id: string; selectedTab: GameTeams }>,
    ) => liveGamePageAdapter.updateOne(state, { id, changes: { selectedTab } }),
    updateLiveGamePage: liveGamePageAdapter.updateOne,
  },
  extraReducers: (listen) => {
    const { Pending, Fulfilled, Rejected } = LoadingStates;
    const note =
      (changes: Pick<LiveGamePageRecord, 'loadingState' | 'isUnknown'>) =>
      (state: LiveGamePages, { meta: { arg: id } }: AboutGame) => {
        if (id) liveGamePageAdapter.upsertOne(state, { id, ...changes });
      };
    const notePlays =
      (playsState: LoadingStates) =>
      (state: LiveGamePages, { meta }: AboutGame) => {
        liveGamePageAdapter.updateOne(state, { id: meta.arg, changes: { playsState } });
      };
    listen
      .addCase(getBaseballGamePlays.pending, notePlays(Pending))
      .addCase(getBaseballGamePlays.fulfilled, notePlays(Fulfilled))
      .addCase(getBaseballGamePlays.rejected, notePlays(Rejected))
      .addMatcher(
        isAnyOf(getFootballGame.pending, getBasketballGame.pending, getBaseballGame.pending),
        note({ loadingState: Pending, isUnknown: false }),
      )
      .addMatcher(
        isAnyOf(getFootballGame.fulfilled, getBasketballGame.fulfilled, getBaseballGame.fulfilled),
        note({ loadingState: Fulfilled }),
      )
      .addMatcher(
        isAnyOf(getFootballGame.rejected, getBasketballGame.rejected, getBaseballGame.rejected),
        note({ loadingState: Rejected }),
      );
  },
});

export const { setLiveGamePageSelectedTab, updateLiveGamePage } = liveGamePageSlice.actions;
