import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord, PlayerPricesRecord } from '@/records/players';
import { queryType } from '@/store/queryType';

/** `routeId` names the player page that asks, if one does. */
export const getPlayerInfo = queryType<PlayerInfoRecord, { playerId: string; routeId?: string }>('getPlayerInfo');
export const getPlayerPrices = queryType<Omit<PlayerPricesRecord, 'id'>, { playerId: string }>('getPlayerPrices');

/** The signed-in manager's cards of a player. */
export const getCardsOwned = queryType<OwnedCardRecord[], { playerId: string; slug: string }>('getCardsOwned');
