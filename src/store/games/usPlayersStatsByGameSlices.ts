import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { BaseballGameAnswer, BaseballPlayerStatsByGameRecord, BaseballStatsRecord } from '@/records/baseballGames';
import type {
  BasketballGameAnswer,
  BasketballPlayerStatsByGameRecord,
  BasketballStatsRecord,
} from '@/records/basketballGames';
import type { GameWithPlayersRecord, USPlayerStatsByGameRecord } from '@/records/games';
import { getBaseballGame, getBasketballGame, newBasketballLiveStats } from '@/store/liveGames/operationTypes';
import {
  fetchBaseballLineupsResults,
  getBasketballLineupsResults,
  getManagerBasketballLineupsResults,
} from '@/store/results/operationTypes';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { getLinedUpPlayersInBaseballGames, getLinedUpPlayersInBasketballGames } from '@/utils/gamesList';
import { getPlayersStatsFromLineups } from '@/utils/gamesOfLineups';
import { fetchGames } from './operationTypes';

/** How the manager's players did, from the games of a gameweek. */
const formatPlayerStats = <Stats>(games: readonly GameWithPlayersRecord[]): USPlayerStatsByGameRecord<Stats>[] =>
  games.flatMap(({ game, playersInGame }) =>
    playersInGame.map(({ id, player, stats, off_lineups }) => ({
      id: getPlayerStatsByGameId(id, game.GameId),
      player,
      stats: stats as Stats,
      manager_details: { in_gallery: true, inLineups: !off_lineups },
    })),
  );

const getAllBasketballPlayersStatsByGame = ({ game, home, away }: BasketballGameAnswer) =>
  [away?.players?.bench, away?.players?.starters, home?.players?.bench, home?.players?.starters]
    .flatMap((players) => players ?? [])
    .map((entry) => ({ ...entry, id: getPlayerStatsByGameId(entry.player.PlayerId, game.game.GameId) }));

const basketballAdapter = createEntityAdapter<BasketballPlayerStatsByGameRecord>();
export const basketballPlayersStatsByGameSlice = createSlice({
  name: 'basketballPlayersStatsByGame',
  initialState: basketballAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(fetchGames.fulfilled, (state, { payload: { games, playersMap, sport } }) => {
        if (sport !== Sports.VexaloBasketball) return;
        const joined = getLinedUpPlayersInBasketballGames(games, playersMap);
        basketballAdapter.upsertMany(state, formatPlayerStats<BasketballStatsRecord>(joined));
      })
      .addCase(getBasketballGame.fulfilled, (state, { payload }) => {
        basketballAdapter.upsertMany(state, getAllBasketballPlayersStatsByGame(payload));
      })
      .addCase(newBasketballLiveStats, (state, { payload }) => {
        const id = getPlayerStatsByGameId(payload.playerId ?? '', payload.gameId);
        basketballAdapter.updateOne(state, { id, changes: { stats: payload } });
      })
      .addCase(getBasketballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        basketballAdapter.upsertMany(state, getPlayersStatsFromLineups<BasketballStatsRecord>(lineups.lineups));
      })
      .addMatcher(getManagerBasketballLineupsResults.fulfilled, (state, { payload: { lineups }, meta }) => {
        const { managerSlug } = meta.arg.originalArgs;
        basketballAdapter.upsertMany(state, getPlayersStatsFromLineups<BasketballStatsRecord>(lineups, managerSlug));
      }),
});

/** Players come with their statistics beside them. Whoever both bats and pitches is listed twice. */
const getAllBaseballPlayersStatsByGame = ({ game, home, away }: BaseballGameAnswer) =>
  [away?.positions, home?.positions]
    .flatMap((lists) => [lists?.hittersBench, lists?.hitters, lists?.pitchersBench, lists?.pitchers])
    .flatMap((players) => players ?? [])
    .map(({ player, manager_details, ...stats }): BaseballPlayerStatsByGameRecord => {
      const { GameId } = game.game;
      return {
        id: getPlayerStatsByGameId(player.PlayerId, GameId),
        player,
        manager_details,
        stats: { ...stats, GameId },
      };
    });

const baseballAdapter = createEntityAdapter<BaseballPlayerStatsByGameRecord>();
export const baseballPlayersStatsByGameSlice = createSlice({
  name: 'baseballPlayersStatsByGame',
  initialState: baseballAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(fetchGames.fulfilled, (state, { payload: { games, playersMap, sport } }) => {
        if (sport !== Sports.VexaloBaseball) return;
        const joined = getLinedUpPlayersInBaseballGames(games, playersMap);
        baseballAdapter.upsertMany(state, formatPlayerStats<BaseballStatsRecord>(joined));
      })
      .addCase(getBaseballGame.fulfilled, (state, { payload }) => {
        baseballAdapter.upsertMany(state, getAllBaseballPlayersStatsByGame(payload));
      })
      .addCase(fetchBaseballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        baseballAdapter.upsertMany(state, getPlayersStatsFromLineups<BaseballStatsRecord>(lineups.lineups));
      }),
});
