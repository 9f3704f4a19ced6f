import { createSlice } from '@reduxjs/toolkit';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { formatPlayerStatsFromScoreSheet } from './footballPlayerStats';
import { getPlayerStats } from './operationTypes';

export const footballPlayersStatsByGameAdapter = recordCache<FootballPlayerStatsByGameRecord>(({ id }) => id);
const { selectById, upsertMany } = footballPlayersStatsByGameAdapter;

/** How football players did in their games. What one answer doesn't tell stays as another has told it. */
export const footballPlayersStatsByGameSlice = createSlice({
  name: 'footballPlayersStatsByGame',
  initialState: footballPlayersStatsByGameAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    keepBrought(listen, 'gameStatistics', (state, records, moment) => {
      upsertMany(state, records.map(withoutAbsent), moment);
      // Another manager's lineups also tell how their players do, whoever has lined them up, and so do impact players.
      const figures = records.flatMap(({ lineups: _lineups, position: _position, ...told }) => {
        const id = getPlayerStatsByGameId(told.playerId, told.gameId);
        const isKnown = id !== told.id && selectById(state, id);
        return isKnown ? ({ ...withoutAbsent(told), id } as FootballPlayerStatsByGameRecord) : [];
      });
      upsertMany(state, figures, moment);
    }).addMatcher(getPlayerStats.fulfilled, (state, { payload, meta }) => {
      if (!payload.player || !payload.game) return;
      const record = formatPlayerStatsFromScoreSheet(payload);
      const held = selectById(state, record.id);
      // A score sheet doesn't hold every figure, nor the short name that stands on the pitch.
      const stats = { ...held?.stats, ...withoutAbsent(record.stats ?? {}) };
      const playerName = held?.playerName || record.playerName;
      upsertMany(state, [withoutAbsent({ ...record, playerName, stats })], momentOf({ meta }));
    });
  },
});
