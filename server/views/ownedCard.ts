import { CardTagTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { CardTagRecord, OwnedCardRecord } from '@/records/cards';
import { createRandom } from '../core/random';
import { toPriceGroup, type Card } from '../world/cards';
import { lineupsOf } from '../world/chosenLineups';
import { getCurrentGameweek, SPORTS } from '../world/gameweeks';
import { offerOf } from '../world/listings';
import type { Manager } from '../world/managers';
import { getFloorPrice, MIN_PRICE } from '../world/prices';
import { getCurrentPrice } from '../world/sales';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toCurrencyValues } from './price';

const DYNAMIC_PRICE_STATUSES = ['DYN_M10', 'DYN_M5', 'DYN_LAT', 'DYN_5', 'DYN_20'];

/** Returns the owner's tag for a card, such as "not for sale" or a price. Half of the cards have none. */
const getCardTag = (card: Card, now: number): CardTagRecord | null => {
  const random = createRandom('tag', card.id);
  if (random.chance(0.5)) return null;
  if (random.chance(0.4)) return { tagType: CardTagTypes.NotForSale, status: CardTagTypes.NotForSale };
  if (random.chance(0.3)) {
    const price = Math.round(toCurrencyValues(Math.max(MIN_PRICE, getFloorPrice(toPriceGroup(card, now), now))).eur);
    return { tagType: CardTagTypes.Fixed, status: CardTagTypes.Fixed, price, currency: Currencies.eur };
  }
  return { tagType: CardTagTypes.Dynamic, status: random.pick(DYNAMIC_PRICE_STATUSES) };
};

const toSaleRecord = (card: Card, now: number) => {
  const offer = offerOf(card, now);
  if (!offer) return null;
  return { EndingAt: toIsoTime(offer.end), AmountReference: getCurrentPrice(offer, now), Currency: Currencies.eth };
};

/** Returns cards with the details that only their owner sees. */
export const ownedCards = (cards: Card[], owner: Manager, now: number): OwnedCardRecord[] => {
  const lineups = SPORTS.flatMap((sport) => lineupsOf(owner, getCurrentGameweek(sport, now), now));
  const usedCards = new Set(lineups.flatMap((lineup) => lineup.cards));
  return cards.map((card) => ({
    card: toCardRecord(card, now),
    cardTag: getCardTag(card, now),
    inVX5Use: usedCards.has(card),
    offer: toSaleRecord(card, now),
  }));
};
