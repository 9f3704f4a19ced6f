import { createSlice } from '@reduxjs/toolkit';
import type { BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord, BasketballStatsRecord } from '@/records/basketballGames';
import { newBasketballLiveStats } from '@/store/liveGames/operationTypes';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

export const basketballStatsAdapter = createRecordCacheAdapter<BasketballPlayerStatsByGameRecord>(({ id }) => id);
/** Stats that only decrease when they are corrected. The score isn't one of them, because turnovers lower it. */
const INCREASING_STATS = [
  'points',
  'totalRebounds',
  'assists',
  'steals',
  'blocks',
  'turnovers',
  'fouls',
  'threePtMade',
] as const;
/** Whether any of `INCREASING_STATS` is lower than its cached value, because of a correction or a late event. */
export const hasDecreasedStats = (received: BasketballStatsRecord, cached: BasketballStatsRecord) =>
  INCREASING_STATS.some((name) => (received[name] ?? 0) < (cached[name] ?? 0));
/** Returns the received stats, with each number at least as high as the cached one. */
const keepHigherStats = (received: BasketballStatsRecord, cached: BasketballStatsRecord): BasketballStatsRecord => {
  const higherStats = Object.entries(cached).filter(
    ([name, value]) => typeof value === 'number' && !(Number(received[name as keyof BasketballStatsRecord]) >= value),
  );
  return { ...received, ...Object.fromEntries(higherStats) };
};

export const basketballPlayersStatsByGameSlice = createSlice({
  name: 'basketballPlayersStatsByGame',
  initialState: basketballStatsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(newBasketballLiveStats, (state, action) => {
      const received = action.payload;
      const cachedRecord = basketballStatsAdapter.selectById(
        state,
        getPlayerStatsByGameId(received.playerId ?? '', received.gameId),
      );
      if (!cachedRecord) return;
      const cached = cachedRecord.stats ?? {};
      const { minutes = Infinity } = received;
      const minutesAhead = minutes - (cached.minutes ?? 0);
      // Ignore an event with fewer minutes played than the cached stats, because it is late.
      if (minutesAhead < 0) return;
      // If a stat is lower in the same minute, either the event is late or the stat was corrected. The higher value is
      // kept until the next response shows which is the case. The event is stored without a sequence number, so that
      // this response can't be rejected as older.
      const isNewer = minutesAhead > 0 || !hasDecreasedStats(received, cached);
      const stats = isNewer ? received : keepHigherStats(received, cached);
      basketballStatsAdapter.upsertMany(
        state,
        [{ ...cachedRecord, stats }],
        isNewer ? getSequenceNumber(action) : undefined,
      );
    });
    collectRecords(builder, 'basketballStatistics', basketballStatsAdapter.upsertMany);
  },
});

export const baseballStatsAdapter = createRecordCacheAdapter<BaseballPlayerStatsByGameRecord>(({ id }) => id);
export const baseballPlayersStatsByGameSlice = createSlice({
  name: 'baseballPlayersStatsByGame',
  initialState: baseballStatsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'baseballStatistics', baseballStatsAdapter.upsertMany),
});
