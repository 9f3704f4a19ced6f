import { createEntityAdapter, createSlice, isAnyOf, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import type { GameTeams } from '@/constants/liveGames';
import type { LiveGamePageRecord } from '@/records/liveGames';
import { getBaseballGame, getBaseballGamePlays, getBasketballGame, getFootballGame } from './operationTypes';

const liveGamePageAdapter = createEntityAdapter<LiveGamePageRecord>();

type LiveGamePages = EntityState<LiveGamePageRecord, string>;
interface GameAction {
  meta: { arg: string };
}

/**
 * Loading state of each game that was fetched with `updateGame`, and the user's selections on its page. A team can only
 * be selected for these games.
 */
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
  extraReducers: (builder) => {
    const { Pending, Fulfilled, Rejected } = LoadingStates;
    const createLoadingStateReducer =
      (changes: Pick<LiveGamePageRecord, 'loadingState' | 'isUnknown'>) =>
      (state: LiveGamePages, { meta: { arg: id } }: GameAction) => {
        if (id) liveGamePageAdapter.upsertOne(state, { id, ...changes });
      };
    const createPlaysStateReducer =
      (playsState: LoadingStates) =>
      (state: LiveGamePages, { meta }: GameAction) => {
        liveGamePageAdapter.updateOne(state, { id: meta.arg, changes: { playsState } });
      };
    builder
      .addCase(getBaseballGamePlays.pending, createPlaysStateReducer(Pending))
      .addCase(getBaseballGamePlays.fulfilled, createPlaysStateReducer(Fulfilled))
      .addCase(getBaseballGamePlays.rejected, createPlaysStateReducer(Rejected))
      .addMatcher(
        isAnyOf(getFootballGame.pending, getBasketballGame.pending, getBaseballGame.pending),
        createLoadingStateReducer({ loadingState: Pending, isUnknown: false }),
      )
      .addMatcher(
        isAnyOf(getFootballGame.fulfilled, getBasketballGame.fulfilled, getBaseballGame.fulfilled),
        createLoadingStateReducer({ loadingState: Fulfilled }),
      )
      .addMatcher(
        isAnyOf(getFootballGame.rejected, getBasketballGame.rejected, getBaseballGame.rejected),
        createLoadingStateReducer({ loadingState: Rejected }),
      );
  },
});

export const { setLiveGamePageSelectedTab, updateLiveGamePage } = liveGamePageSlice.actions;
