import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord, PlayerPricesRecord } from '@/records/players';
import { createQueryType } from '@/store/createQueryType';

/** `routeId` identifies the player page that sends the request, if any. */
export const getPlayerInfo = createQueryType<PlayerInfoRecord, { playerId: string; routeId?: string }>('getPlayerInfo');
export const getPlayerPrices = createQueryType<Omit<PlayerPricesRecord, 'id'>, { playerId: string }>('getPlayerPrices');

/** The user's cards of a player. */
export const getCardsOwned = createQueryType<OwnedCardRecord[], { playerId: string; slug: string }>('getCardsOwned');
