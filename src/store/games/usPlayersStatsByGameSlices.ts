import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord } from '@/records/basketballGames';
import { keepBrought } from '@/store/brings';
import { newBasketballLiveStats } from '@/store/liveGames/operationTypes';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

const basketballAdapter = createEntityAdapter<BasketballPlayerStatsByGameRecord>();
export const basketballPlayersStatsByGameSlice = createSlice({
  name: 'basketballPlayersStatsByGame',
  initialState: basketballAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBasketballLiveStats, (state, { payload }) => {
      const id = getPlayerStatsByGameId(payload.playerId ?? '', payload.gameId);
      basketballAdapter.updateOne(state, { id, changes: { stats: payload } });
    });
    keepBrought(listen, 'basketballStatistics', basketballAdapter.upsertMany);
  },
});

const baseballAdapter = createEntityAdapter<BaseballPlayerStatsByGameRecord>();
export const baseballPlayersStatsByGameSlice = createSlice({
  name: 'baseballPlayersStatsByGame',
  initialState: baseballAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'baseballStatistics', baseballAdapter.upsertMany),
});
