import { createEntityAdapter, createSlice, isAnyOf, type EntityState } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from '@/store/analysis/operationTypes';
import { fetchPlayersInGames } from '@/store/gameweeks/operationTypes';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  getManagersTournamentPerformance,
} from '@/store/results/operationTypes';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { getLinedUpPlayersInGames } from '@/utils/gamesList';
import { withoutAbsent } from '@/utils/withoutAbsent';
import {
  formatFootballLineupResultsToStats,
  formatPlayerStatsFromGames,
  formatPlayerStatsFromScoreSheet,
  getPerformersStatsByGame,
} from './footballPlayerStats';
import { fetchGames, getFootballGame, getPlayerMomentum, getPlayerStats } from './operationTypes';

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
  reducers: {
    updateFootballPlayerStatsByGame: footballPlayersStatsByGameAdapter.updateOne,
    setFootballPlayersStatsByGame: footballPlayersStatsByGameAdapter.setMany,
    resetFootballPlayersStatsByGame: footballPlayersStatsByGameAdapter.removeAll,
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload }) => {
        if (payload.sport !== Sports.VexaloFootball) return;
        keep(state, formatPlayerStatsFromGames(getLinedUpPlayersInGames(payload.games, payload.playersMap)));
      })
      .addCase(fetchPlayersInGames.fulfilled, (state, { payload }) => keep(state, payload.playersStats))
      .addCase(getFootballGame.fulfilled, (state, { payload }) => {
        if ('playersStatsByGame' in payload) keep(state, payload.playersStatsByGame);
      })
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        keep(state, formatFootballLineupResultsToStats(lineups.lineups ?? [], lineups));
      })
      .addCase(getManagersTournamentPerformance.fulfilled, (state, { payload: { sport, tournamentResults } }) => {
        if (sport !== Sports.VexaloFootball) return;
        const lineups = tournamentResults.managers?.flatMap(({ lineup }) => lineup ?? []) ?? [];
        keep(state, formatFootballLineupResultsToStats(lineups, tournamentResults, '', true));
      })
      .addMatcher(
        isAnyOf(fetchGameweekPerformers.fulfilled, fetchMoreGameweekPerformers.fulfilled),
        (state, { payload }) => keep(state, getPerformersStatsByGame(payload.performers)),
      )
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload: { data }, meta }) => {
        if (!data?.lineups) return;
        keep(state, formatFootballLineupResultsToStats(data.lineups, data, meta.arg.originalArgs.managerSlug));
      })
      .addMatcher(getPlayerStats.fulfilled, (state, { payload }) => {
        if (!payload.player || !payload.game) return;
        const record = formatPlayerStatsFromScoreSheet(payload);
        // A score sheet doesn't hold every figure.
        const stats = { ...state.entities[record.id]?.stats, ...withoutAbsent(record.stats ?? {}) };
        keep(state, [{ ...record, stats }]);
      })
      .addMatcher(getPlayerMomentum.fulfilled, (state, { payload: { playerId, gameId, bars } }) => {
        const id = getPlayerStatsByGameId(playerId, gameId);
        footballPlayersStatsByGameAdapter.updateOne(state, { id, changes: { scoringTimeLine: bars } });
      });
  },
});

export const { updateFootballPlayerStatsByGame, setFootballPlayersStatsByGame, resetFootballPlayersStatsByGame } =
  footballPlayersStatsByGameSlice.actions;
