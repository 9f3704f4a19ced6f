import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord, PlayerPricesRecord } from '@/records/players';
import { createQueryType } from '@/store/createQueryType';

/** Fetches information about a player. `routeId` identifies the player page that sends the request, if any. */
export const getPlayerInfo = createQueryType<PlayerInfoRecord, { playerId: string; routeId?: string }>('getPlayerInfo');
export const getPlayerPrices = createQueryType<Omit<PlayerPricesRecord, 'id'>, { playerId: string }>('getPlayerPrices');

/** Fetches the user's cards for a player. */
export const getCardsOwned = createQueryType<OwnedCardRecord[], { playerId: string; slug: string }>('getCardsOwned');
