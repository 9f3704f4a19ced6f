import { createSelector } from '@reduxjs/toolkit';
import { UppercaseScarcities } from '@/constants/scarcities';
import { translate } from '@/i18n/translate';
import type { CardsOwnedRecord, OwnedCardRecord } from '@/records/cards';
import type { NextGameRecord } from '@/records/games';
import type { PlayerInfoRecord, PlayerPricesRecord } from '@/records/players';
import { selectPlayerIdsWithPriceAlerts } from '@/store/priceAlerts/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { nextGamesAdapter } from './nextGamesSlice';
import { playerHasPriceAlertsAdapter } from './playerHasPriceAlertsSlice';
import { playerInfoAdapter } from './playerInfoSlice';
import { playerPricesAdapter } from './playerPricesSlice';
import { playersAdapter } from './playersSlice';
import { playerStatusAdapter } from './playerStatusSlice';

// Selectors for cached players. Most return `undefined` if the player isn't in the cache.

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
const SCARCITY_ORDER: readonly (string | undefined)[] = [
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
];
const getScarcityRank = ({ card }: OwnedCardRecord) => {
  const rank = SCARCITY_ORDER.indexOf(card.Scarcity);
  return rank < 0 ? SCARCITY_ORDER.length : rank;
};
/**
 * The user's cards for a player, sorted by scarcity, with limited cards first. `undefined` until the cards have been
 * fetched.
 */
export const selectSortedCardsOwned = createSelector(
  [selectCardsOwnedById],
  (record) => record && [...record.cards].sort((a, b) => getScarcityRank(a) - getScarcityRank(b)),
);
/** A title such as "2 cards owned". */
export const selectCardsOwnedTitle = (state: RootState, playerId: string) =>
  translate('playerPage.cardsOwnedAlt', { count: selectCardsOwned(state, playerId).length }, selectLocale(state));

export const selectPlayerHasPriceAlertsById = (state: RootState, playerId: string) =>
  playerHasPriceAlertsAdapter.selectById(state.playerHasPriceAlerts, playerId);

/**
 * Whether the user has alerts for the player, or `undefined` if the alerts have to be fetched first. Stored alerts take
 * precedence over the flag in the last response.
 */
export const selectPlayerHasPriceAlerts = (state: RootState, playerId: string): boolean | undefined =>
  selectPlayerIdsWithPriceAlerts(state).has(playerId) ||
  selectPlayerHasPriceAlertsById(state, playerId)?.hasPriceAlerts;

export const selectNextGameById = (state: RootState, teamId: string): NextGameRecord | undefined =>
  nextGamesAdapter.selectById(state.nextGames, teamId);
