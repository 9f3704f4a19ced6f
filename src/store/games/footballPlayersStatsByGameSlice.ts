import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { formatPlayerStatsFromScoreSheet } from './footballPlayerStats';
import { getPlayerMomentum, getPlayerStats } from './operationTypes';

export const footballPlayersStatsByGameAdapter = createEntityAdapter<FootballPlayerStatsByGameRecord>();

const keep = (
  state: EntityState<FootballPlayerStatsByGameRecord, string>,
  records: readonly FootballPlayerStatsByGameRecord[],
) => {
  footballPlayersStatsByGameAdapter.upsertMany(state, records.map(withoutAbsent));
};

/** How football players did in their games. What one answer doesn't tell stays as another has told it. */
export const footballPlayersStatsByGameSlice = createSlice({
  name: 'footballPlayersStatsByGame',
  initialState: footballPlayersStatsByGameAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    keepBrought(listen, 'gameStatistics', keep)
      .addMatcher(getPlayerStats.fulfilled, (state, { payload }) => {
        if (!payload.player || !payload.game) return;
        const record = formatPlayerStatsFromScoreSheet(payload);
        const held = state.entities[record.id];
        // A score sheet doesn't hold every figure, nor the short name that stands on the pitch.
        const stats = { ...held?.stats, ...withoutAbsent(record.stats ?? {}) };
        keep(state, [{ ...record, playerName: held?.playerName || record.playerName, stats }]);
      })
      .addMatcher(getPlayerMomentum.fulfilled, (state, { payload: { playerId, gameId, bars } }) => {
        const id = getPlayerStatsByGameId(playerId, gameId);
        footballPlayersStatsByGameAdapter.updateOne(state, { id, changes: { scoringTimeLine: bars } });
      });
  },
});
