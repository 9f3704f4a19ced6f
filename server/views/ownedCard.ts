import { CardTagTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { CardTagRecord, OwnedCardRecord } from '@/records/cards';
import { chanceFor } from '../core/random';
import { lotOf, type Card } from '../world/cards';
import { lineupsOf } from '../world/chosenLineups';
import { currentGameweek, SPORTS } from '../world/gameweeks';
import { offerOf } from '../world/listings';
import type { Manager } from '../world/managers';
import { floorOf, LEAST } from '../world/prices';
import { priceOf } from '../world/sales';
import { cardRecord } from './card';
import { isoTime } from './date';
import { amounts } from './price';

const STATUSES = ['DYN_M10', 'DYN_M5', 'DYN_LAT', 'DYN_5', 'DYN_20'];

/** What the owner has written on a card. Half of them bear nothing. */
const tagOf = (card: Card, now: number): CardTagRecord | null => {
  const chance = chanceFor('tag', card.id);
  if (chance.happens(0.5)) return null;
  if (chance.happens(0.4)) return { tagType: CardTagTypes.NotForSale, status: CardTagTypes.NotForSale };
  if (chance.happens(0.3)) {
    const price = Math.round(amounts(Math.max(LEAST, floorOf(lotOf(card, now), now))).eur);
    return { tagType: CardTagTypes.Fixed, status: CardTagTypes.Fixed, price, currency: Currencies.eur };
  }
  return { tagType: CardTagTypes.Dynamic, status: chance.pick(STATUSES) };
};

const saleRecord = (card: Card, now: number) => {
  const offer = offerOf(card, now);
  if (!offer) return null;
  return { EndingAt: isoTime(offer.end), AmountReference: priceOf(offer, now), Currency: Currencies.eth };
};

/** Cards as their owner sees them. */
export const ownedCards = (cards: Card[], owner: Manager, now: number): OwnedCardRecord[] => {
  const lineups = SPORTS.flatMap((sport) => lineupsOf(owner, currentGameweek(sport, now), now));
  const used = new Set(lineups.flatMap((lineup) => lineup.cards));
  return cards.map((card) => ({
    card: cardRecord(card, now),
    cardTag: tagOf(card, now),
    inVX5Use: used.has(card),
    offer: saleRecord(card, now),
  }));
};
