import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';
import type { OwnedCardRecord, PlayerInfoRecord, PlayerPricesRecord } from './records';

/** `routeId` names the player page that asks, if one does. */
export const getPlayerInfo = queryType<PlayerInfoRecord, { playerId: string; routeId?: string }>('getPlayerInfo');
export const getPlayerPrices = queryType<Omit<PlayerPricesRecord, 'id'>, { playerId: string }>('getPlayerPrices');

/** The signed-in manager's cards of a player. */
export const getCardsOwned = operationType<{ cards: OwnedCardRecord[]; playerId: string }, { playerId: string }>(
  'cardsOwned/cardsOwnedFetched',
);
