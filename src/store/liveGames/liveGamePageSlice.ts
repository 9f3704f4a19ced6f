import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import type { GameTeams } from '@/constants/liveGames';
import type { LiveGamePageRecord } from '@/records/liveGames';
import { getBasketballGame, getFootballGame } from './operationTypes';

export const liveGamePageAdapter = createEntityAdapter<LiveGamePageRecord>();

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
    const set = (
      state: Parameters<typeof liveGamePageAdapter.upsertOne>[0],
      id: string,
      loadingState: LoadingStates,
    ) => {
      if (id)
        liveGamePageAdapter.upsertOne(state, {
          id,
          loadingState,
          ...(loadingState === Pending && { isUnknown: false }),
        });
    };
    listen
      .addMatcher(isAnyOf(getFootballGame.pending, getBasketballGame.pending), (state, { meta }) =>
        set(state, meta.arg, Pending),
      )
      .addMatcher(isAnyOf(getFootballGame.fulfilled, getBasketballGame.fulfilled), (state, { meta }) =>
        set(state, meta.arg, Fulfilled),
      )
      .addMatcher(isAnyOf(getFootballGame.rejected, getBasketballGame.rejected), (state, { meta }) =>
        set(state, meta.arg, Rejected),
      );
  },
});

export const { setLiveGamePageSelectedTab, updateLiveGamePage } = liveGamePageSlice.actions;
