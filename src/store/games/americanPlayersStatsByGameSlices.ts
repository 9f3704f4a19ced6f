import { createSlice } from '@reduxjs/toolkit';
import type { BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord, BasketballStatsRecord } from '@/records/basketballGames';
import { keepBrought } from '@/store/brings';
import { newBasketballLiveStats } from '@/store/liveGames/operationTypes';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

export const basketballStatsAdapter = recordCache<BasketballPlayerStatsByGameRecord>(({ id }) => id);
/** They only grow. The score isn't one of them: a turnover lowers it. */
const COUNTS = ['points', 'totalRebounds', 'assists', 'steals', 'blocks', 'turnovers', 'fouls', 'threePtMade'] as const;
/** Whether what was heard seems to take something back. */
export const hasFallenCounts = (heard: BasketballStatsRecord, held: BasketballStatsRecord) =>
  COUNTS.some((name) => (heard[name] ?? 0) < (held[name] ?? 0));
/** What was heard, with each figure at least as high as it is held. */
const withoutFalls = (heard: BasketballStatsRecord, held: BasketballStatsRecord): BasketballStatsRecord => {
  const fallen = Object.entries(held).filter(
    ([name, figure]) => typeof figure === 'number' && !(Number(heard[name as keyof BasketballStatsRecord]) >= figure),
  );
  return { ...heard, ...Object.fromEntries(fallen) };
};

export const basketballPlayersStatsByGameSlice = createSlice({
  name: 'basketballPlayersStatsByGame',
  initialState: basketballStatsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBasketballLiveStats, (state, action) => {
      const heard = action.payload;
      const record = basketballStatsAdapter.selectById(
        state,
        getPlayerStatsByGameId(heard.playerId ?? '', heard.gameId),
      );
      if (!record) return;
      const held = record.stats ?? {};
      const { minutes = Infinity } = heard;
      const ahead = minutes - (held.minutes ?? 0);
      // One that comes late tells of an earlier minute of his.
      if (ahead < 0) return;
      // With a lower count in the same minute it is late, or some were taken back. Which of the two the next answer tells:
      // the event has no moment, so that this one doesn't pass for older.
      const isSure = ahead > 0 || !hasFallenCounts(heard, held);
      const stats = isSure ? heard : withoutFalls(heard, held);
      basketballStatsAdapter.upsertMany(state, [{ ...record, stats }], isSure ? momentOf(action) : undefined);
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
