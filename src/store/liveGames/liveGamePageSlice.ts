import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import type { GameTeams } from '@/constants/liveGames';
import type { LiveGamePageRecord } from '@/records/liveGames';
import { getFootballGame } from './operationTypes';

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
    for (const { pending, fulfilled, rejected } of [getFootballGame]) {
      listen
        .addCase(pending, (state, { meta: { arg: id } }) => {
          if (id) liveGamePageAdapter.upsertOne(state, { id, loadingState: Pending, isUnknown: false });
        })
        .addCase(fulfilled, (state, { meta: { arg: id } }) => {
          if (id) liveGamePageAdapter.upsertOne(state, { id, loadingState: Fulfilled });
        })
        .addCase(rejected, (state, { meta: { arg: id } }) => {
          if (id) liveGamePageAdapter.upsertOne(state, { id, loadingState: Rejected });
        });
    }
  },
});

export const { setLiveGamePageSelectedTab, updateLiveGamePage } = liveGamePageSlice.actions;
