import { createSelector } from '@reduxjs/toolkit';
import { UppercaseScarcities } from '@/constants/scarcities';
import { translate } from '@/i18n/translate';
import type { CardsOwnedRecord, OwnedCardRecord } from '@/records/cards';
import type { NextGameRecord } from '@/records/games';
import type { PlayerInfoRecord, PlayerPricesRecord } from '@/records/players';
import { selectWatchedPlayers } from '@/store/priceAlerts/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { nextGamesAdapter } from './nextGamesSlice';
import { playerHasPriceAlertsAdapter } from './playerHasPriceAlertsSlice';
import { playerInfoAdapter } from './playerInfoSlice';
import { playerPricesAdapter } from './playerPricesSlice';
import { playersAdapter } from './playersSlice';
import { playerStatusAdapter } from './playerStatusSlice';

// Each gives nothing for a player who is not known.

export const selectPlayerById = (state: RootState, playerId: string) =>
  playersAdapter.selectById(state.players, playerId);
export const selectPlayerStatusById = (state: RootState, playerId: string) =>
  playerStatusAdapter.selectById(state.playerStatus, playerId);
export const selectPlayerInfo = (state: RootState, playerId: string): PlayerInfoRecord | undefined =>
  playerInfoAdapter.selectById(state.playerInfo, playerId);
export const selectPlayerPricesById = (state: RootState, playerId: string): PlayerPricesRecord | undefined =>
  playerPricesAdapter.selectById(state.playerPrices, playerId);

export const selectCardsOwnedById = (state: RootState, playerId: string): CardsOwnedRecord | undefined =>
  state.cardsOwned.entities[playerId];
const NO_CARDS: OwnedCardRecord[] = [];
export const selectCardsOwned = (state: RootState, playerId: string) =>
  selectCardsOwnedById(state, playerId)?.cards ?? NO_CARDS;
const SCARCITIES: readonly (string | undefined)[] = [
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
];
const rankOf = ({ card }: OwnedCardRecord) => {
  const rank = SCARCITIES.indexOf(card.Scarcity);
  return rank < 0 ? SCARCITIES.length : rank;
};
/** Those that there are most of first; nothing until they were asked for. */
export const selectSortedCardsOwned = createSelector(
  [selectCardsOwnedById],
  (record) => record && [...record.cards].sort((a, b) => rankOf(a) - rankOf(b)),
);
/** "2 cards owned" */
export const selectCardsOwnedTitle = (state: RootState, playerId: string) =>
  translate('playerPage.cardsOwnedAlt', { count: selectCardsOwned(state, playerId).length }, selectLocale(state));

export const selectPlayerHasPriceAlertsById = (state: RootState, playerId: string) =>
  playerHasPriceAlertsAdapter.selectById(state.playerHasPriceAlerts, playerId);

/** Nothing when it is not known: only then is it worth asking. A held alert knows better than the last list. */
export const selectPlayerHasPriceAlerts = (state: RootState, playerId: string): boolean | undefined =>
  selectWatchedPlayers(state).has(playerId) || selectPlayerHasPriceAlertsById(state, playerId)?.hasPriceAlerts;

/** What a team plays next. */
export const selectNextGameById = (state: RootState, teamId: string): NextGameRecord | undefined =>
  nextGamesAdapter.selectById(state.nextGames, teamId);
