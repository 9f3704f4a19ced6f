import { createSlice } from '@reduxjs/toolkit';
import type { BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord } from '@/records/basketballGames';
import { keepBrought } from '@/store/brings';
import { newBasketballLiveStats } from '@/store/liveGames/operationTypes';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

export const basketballStatsAdapter = recordCache<BasketballPlayerStatsByGameRecord>(({ id }) => id);
export const basketballPlayersStatsByGameSlice = createSlice({
  name: 'basketballPlayersStatsByGame',
  initialState: basketballStatsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBasketballLiveStats, (state, action) => {
      const { playerId = '', gameId, minutes = Infinity, points = 0 } = action.payload;
      const held = basketballStatsAdapter.selectById(state, getPlayerStatsByGameId(playerId, gameId));
      // One that comes late tells of an earlier minute of his, or of fewer points in the same.
      if (!held || (minutes - (held.stats?.minutes ?? 0) || points - (held.stats?.points ?? 0)) < 0) return;
      basketballStatsAdapter.upsertMany(state, [{ ...held, stats: action.payload }], momentOf(action));
    });
    keepBrought(listen, 'basketballStatistics', basketballStatsAdapter.upsertMany);
  },
});

export const baseballStatsAdapter = recordCache<BaseballPlayerStatsByGameRecord>(({ id }) => id);
export const baseballPlayersStatsByGameSlice = createSlice({
  name: 'baseballPlayersStatsByGame',
  initialState: baseballStatsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'baseballStatistics', baseballStatsAdapter.upsertMany),
});
