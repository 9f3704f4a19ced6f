import type { CurrenciesAccepted } from '@/constants/market';
import { memoize } from '../core/memory';
import { createRandom } from '../core/random';
import { toPriceGroup, type Card } from './cards';
import type { Sport } from './gameweeks';
import { getManagersWithoutAccount, type Manager } from './managers';
import { getFloorPrice, MIN_PRICE, roundPrice } from './prices';

/**
 * Kinds of listings. Each value is the first digit of a listing's id. Ids only contain digits, because one list sends
 * them as numbers and another as text.
 */
export const ListingKinds = { Auction: 1, Offer: 2, InstantBuy: 3, Bundle: 4 } as const;
export type ListingKinds = (typeof ListingKinds)[keyof typeof ListingKinds];

export interface Listing {
  id: string;
  kind: ListingKinds;
  sport: Sport;
  /** A single card, except in bundles. */
  cards: [Card, ...Card[]];
  /** `undefined` if Vexalo itself sells the card. */
  seller?: Manager;
  start: number;
  end: number;
  currencies: CurrenciesAccepted;
  /** The manager who eventually buys the cards, or `undefined` if nobody does. */
  buyer?: Manager;
  /** Final price in ETH. */
  price?: number;
  /**
   * Whether the offer is made to a single manager. `inReturn` contains the cards that this manager gives in addition to
   * the price.
   */
  isDirect?: boolean;
  inReturn?: Card[];
  /** For offers without a fixed price, the price as a multiple of the floor price. */
  floorMultiple?: number;
}

interface Bid {
  manager: Manager;
  date: number;
  /** In ETH. */
  price: number;
}

const MIN_BID_INCREMENT = 0.0001;

/** Returns all bids on an auction or bundle, oldest first. The last bid is the buyer's, at the final price. */
export const bidsOf = memoize(
  5000,
  ({ id, start, end, buyer, price = 0 }: Listing): Bid[] => {
    if (!buyer) return [];
    const random = createRandom('bids', id);
    const bidCount = Math.min(random.whole(1, 14), Math.round((price - MIN_PRICE) / MIN_BID_INCREMENT) + 1);
    const first = price * random.between(0.3, 0.7);
    // Bids become more frequent toward the end.
    const dates = Array.from({ length: bidCount }, () => end - (end - start) * random.next() ** 2).sort(
      (a, b) => a - b,
    );
    const bids = dates.map((date, i): Bid => {
      const evenlyRisingPrice = roundPrice(price - ((price - first) * (bidCount - 1 - i)) / bidCount);
      const maxPrice = price - (bidCount - 1 - i) * MIN_BID_INCREMENT;
      return {
        manager: random.pick(getManagersWithoutAccount()),
        date: Math.round(date),
        price: roundPrice(Math.min(evenlyRisingPrice, maxPrice)),
      };
    });
    return bids.map((bid, i) => (i === bidCount - 1 ? { ...bid, manager: buyer } : bid));
  },
  ({ id }) => id,
);
export const bidsUntil = (listing: Listing, now: number) => bidsOf(listing).filter(({ date }) => date <= now);

/** Returns a listing's highest bid or its asking price, in ETH. */
export const getCurrentPrice = (listing: Listing, now: number): number => {
  const { kind, cards, end, floorMultiple, price = 0 } = listing;
  if (floorMultiple) {
    const timestamp = Math.min(now, end - 1);
    const floor = getFloorPrice(toPriceGroup(cards[0], timestamp), timestamp);
    return Math.max(floor, roundPrice(floor * floorMultiple));
  }
  if (kind === ListingKinds.InstantBuy || kind === ListingKinds.Offer) return price;
  const [first] = bidsOf(listing);
  return bidsUntil(listing, now).at(-1)?.price ?? Math.max(MIN_PRICE, roundPrice((first?.price ?? price) * 0.9));
};

/** Returns the lowest allowed bid, or 0 if the listing has ended. */
export const getMinBid = (listing: Listing, now: number) =>
  now < listing.end ? roundPrice(getCurrentPrice(listing, now) * 1.05 + MIN_BID_INCREMENT) : 0;
