import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { PlayerHasPriceAlertsRecord, PlayerRecord } from '@/records/players';
import { getGalleryCards, getGalleryRoasterPrice } from '@/store/gallery/operationTypes';
import {
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
} from '@/store/market/operationTypes';
import { getSimilarPlayers } from '@/store/playerPage/operationTypes';
import {
  createPriceAlert,
  deleteAllPriceAlertsByPlayerId,
  deletePriceAlert,
  getAllPriceAlerts,
} from '@/store/priceAlerts/operationTypes';
import { recordCache, type RecordCache } from '@/store/recordCache';
import { getPlayersForPlayerFinder } from '@/store/scouting/operationTypes';
import { getTeamRoster } from '@/store/teams/operationTypes';
import { getWatchlistPlayers } from '@/store/watchlists/operationTypes';
import { getPlayerInfo } from './operationTypes';

export const playerHasPriceAlertsAdapter = recordCache<PlayerHasPriceAlertsRecord>(({ playerId }) => playerId);
const { upsertMany } = playerHasPriceAlertsAdapter;

/** The flag has another name in nearly every list. */
const keep = <Flag extends string>(
  state: RecordCache<PlayerHasPriceAlertsRecord>,
  rows: readonly ({ player?: PlayerRecord } & { [name in Flag]?: boolean })[] | null | undefined,
  flag: Flag,
) =>
  upsertMany(
    state,
    rows?.map((row) => row.player && { playerId: row.player.PlayerId, hasPriceAlerts: row[flag] }),
  );

/** Whether the manager has price alerts on a player, as the last answer told that named him. */
export const playerHasPriceAlertsSlice = createSlice({
  name: 'playerHasPriceAlerts',
  initialState: playerHasPriceAlertsAdapter.getInitialState(),
  reducers: {
    upsertPlayersHavePriceAlerts: (state, { payload }: PayloadAction<PlayerHasPriceAlertsRecord[]>) =>
      upsertMany(state, payload),
  },
  extraReducers: (listen) => {
    listen
      .addCase(getSimilarPlayers.fulfilled, (state, { payload }) => keep(state, payload.players, 'has_price_alerts'))
      .addCase(getWatchlistPlayers.fulfilled, (state, { payload }) => keep(state, payload.players, 'has_price_alerts'))
      .addCase(getPlayersForPlayerFinder.fulfilled, (state, { payload }) => keep(state, payload, 'has_price_alerts'))
      .addCase(getGalleryCards.fulfilled, (state, { payload }) => keep(state, payload.cards, 'has_price_alerts'))
      .addCase(getGalleryRoasterPrice.fulfilled, (state, { payload }) => {
        const rows = payload.cards?.map(({ card, has_price_alerts }) => ({ player: card, has_price_alerts }));
        keep(state, rows, 'has_price_alerts');
      })
      .addCase(getAllPriceAlerts.fulfilled, (state, { payload }) => {
        const flags = payload.players.map(({ playerId }) => ({ playerId, hasPriceAlerts: true }));
        upsertMany(state, flags);
      })
      .addCase(createPriceAlert.fulfilled, (state, { meta }) =>
        upsertMany(state, [{ playerId: meta.arg.playerId, hasPriceAlerts: true }]),
      )
      .addMatcher(isAnyOf(deletePriceAlert.fulfilled, deleteAllPriceAlertsByPlayerId.fulfilled), (state, { meta }) =>
        upsertMany(state, [{ playerId: meta.arg.playerId, hasPriceAlerts: false }]),
      )
      .addMatcher(isAnyOf(getMarketPageLiveOffers.fulfilled, loadMoreLiveOffers.fulfilled), (state, { payload }) =>
        keep(state, payload.offers, 'has_player_alerts'),
      )
      .addMatcher(isAnyOf(getMarketPageLiveAuctions.fulfilled, loadMoreLiveAuctions.fulfilled), (state, { payload }) =>
        keep(state, payload.auctions, 'notification_enabled'),
      )
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload }) => keep(state, [payload], 'has_player_alerts'))
      .addMatcher(getTeamRoster.fulfilled, (state, { payload }) =>
        keep(state, Object.values(payload.roster ?? {}).flat(), 'hasPriceAlerts'),
      );
  },
});

export const { upsertPlayersHavePriceAlerts } = playerHasPriceAlertsSlice.actions;
