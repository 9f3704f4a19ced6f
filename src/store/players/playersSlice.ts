import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { PlayerRecord } from '@/records/players';
import type { FootballLineup } from '@/records/results';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from '@/store/analysis/operationTypes';
import { getInstantBuyInfo } from '@/store/cards/operationTypes';
import { fetchGames, getFootballGame, getPlayerStats } from '@/store/games/operationTypes';
import { fetchPlayersInGames } from '@/store/gameweeks/operationTypes';
import {
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
} from '@/store/market/operationTypes';
import { getAllPriceAlerts } from '@/store/priceAlerts/operationTypes';
import { recordCache } from '@/store/recordCache';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  getManagersTournamentPerformance,
} from '@/store/results/operationTypes';
import { getPlayerInfo } from './operationTypes';
import { getPlayerFromAlerts, getPlayerFromPlayerLite } from './playerForms';

export const playersAdapter = recordCache<PlayerRecord>(({ PlayerId }) => PlayerId);
const { upsertMany } = playersAdapter;

type Lists<Row> = Record<string, readonly Row[] | null | undefined> | null | undefined;
const rowsOf = <Row>(lists: Lists<Row>) => Object.values(lists ?? {}).flatMap((rows) => rows ?? []);

const inRows = (rows: readonly { player?: PlayerRecord }[] | null | undefined) =>
  (rows ?? []).map(({ player }) => player);

const inLineups = (lineups: readonly FootballLineup[] | null | undefined) => [
  ...inRows(lineups?.flatMap(({ players }) => players?.common_players ?? [])),
  ...inRows(lineups?.flatMap(({ players }) => players?.rare_players ?? [])),
];

/** Every player that an answer has named. Nothing in it belongs to one manager. */
export const playersSlice = createSlice({
  name: 'players',
  initialState: playersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload }) => {
        upsertMany(state, inLineups(payload.lineups.lineups));
      })
      .addCase(getFootballGame.fulfilled, (state, { payload }) => {
        if ('allPlayers' in payload) upsertMany(state, payload.allPlayers);
      })
      .addCase(fetchGames.fulfilled, (state, { payload }) => {
        upsertMany(state, inRows(rowsOf(payload.playersMap)));
      })
      .addCase(fetchPlayersInGames.fulfilled, (state, { payload }) => upsertMany(state, payload.players))
      .addCase(getManagersTournamentPerformance.fulfilled, (state, { payload: { sport, tournamentResults } }) => {
        if (sport !== Sports.VexaloFootball) return;
        upsertMany(state, inLineups(tournamentResults.managers?.flatMap(({ lineup }) => lineup ?? [])));
      })
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) =>
        upsertMany(state, payload.players.map(getPlayerFromAlerts)),
      )
      .addMatcher(
        isAnyOf(fetchGameweekPerformers.fulfilled, fetchMoreGameweekPerformers.fulfilled),
        (state, { payload }) => upsertMany(state, inRows(payload.performers)),
      )
      .addMatcher(isAnyOf(getMarketPageLiveOffers.fulfilled, loadMoreLiveOffers.fulfilled), (state, { payload }) =>
        upsertMany(state, inRows(payload.offers)),
      )
      .addMatcher(isAnyOf(getMarketPageLiveAuctions.fulfilled, loadMoreLiveAuctions.fulfilled), (state, { payload }) =>
        upsertMany(state, inRows(payload.auctions)),
      )
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload }) => upsertMany(state, [payload.player]))
      .addMatcher(getInstantBuyInfo.fulfilled, (state, { payload: { player } }) => {
        if (player) upsertMany(state, [getPlayerFromPlayerLite(player)]);
      })
      .addMatcher(getPlayerStats.fulfilled, (state, { payload: { player, team } }) => {
        if (player) upsertMany(state, [{ ...getPlayerFromPlayerLite(player), ...(team && { TeamId: team.teamId }) }]);
      })
      .addMatcher(getManagerFootballLineupsResults.fulfilled, (state, { payload }) =>
        upsertMany(state, inLineups(payload.data?.lineups)),
      );
  },
});
