import { createSlice } from '@reduxjs/toolkit';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { omitUndefined } from '@/utils/omitUndefined';
import { formatPlayerStatsFromScoreSheet } from './footballPlayerStats';
import { getPlayerStats } from './operationTypes';

export const footballPlayersStatsByGameAdapter = createRecordCacheAdapter<FootballPlayerStatsByGameRecord>(
  ({ id }) => id,
);
const { selectById, upsertMany } = footballPlayersStatsByGameAdapter;

/** Stats of football players by game. Fields missing from a response keep their cached values. */
export const footballPlayersStatsByGameSlice = createSlice({
  name: 'footballPlayersStatsByGame',
  initialState: footballPlayersStatsByGameAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    collectRecords(builder, 'gameStatistics', (state, records, sequence) => {
      upsertMany(state, records.map(omitUndefined), sequence);
      // Stats from impact players and other managers' lineups also update the user's own record of the same player and
      // game.
      const ownRecords = records.flatMap(({ lineups: _lineups, position: _position, ...sharedFields }) => {
        const id = getPlayerStatsByGameId(sharedFields.playerId, sharedFields.gameId);
        const hasOwnRecord = id !== sharedFields.id && selectById(state, id);
        return hasOwnRecord ? ({ ...omitUndefined(sharedFields), id } as FootballPlayerStatsByGameRecord) : [];
      });
      upsertMany(state, ownRecords, sequence);
    }).addMatcher(getPlayerStats.fulfilled, (state, { payload, meta }) => {
      if (!payload.player || !payload.game) return;
      const record = formatPlayerStatsFromScoreSheet(payload);
      const cachedRecord = selectById(state, record.id);
      // Score sheets lack some stats and the short name shown on the pitch, so the cached values are kept.
      const stats = { ...cachedRecord?.stats, ...omitUndefined(record.stats ?? {}) };
      const playerName = cachedRecord?.playerName || record.playerName;
      upsertMany(state, [omitUndefined({ ...record, playerName, stats })], getSequenceNumber({ meta }));
    });
  },
});
