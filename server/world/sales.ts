import type { CurrenciesAccepted } from '@/constants/market';
import { remembered } from '../core/memory';
import { chanceFor } from '../core/random';
import { lotOf, type Card } from './cards';
import type { Sport } from './gameweeks';
import { otherManagers, type Manager } from './managers';
import { floorOf, LEAST, roundedPrice } from './prices';

/** The first digit of a listing's id. Ids are digits only: one list sends them as numbers, another as text. */
export const ListingKinds = { Auction: 1, Offer: 2, InstantBuy: 3, Bundle: 4 } as const;
export type ListingKinds = (typeof ListingKinds)[keyof typeof ListingKinds];

export interface Listing {
  id: string;
  kind: ListingKinds;
  sport: Sport;
  /** One, but for bundles. */
  cards: [Card, ...Card[]];
  /** None: the outside game itself sells. */
  seller?: Manager;
  start: number;
  end: number;
  currencies: CurrenciesAccepted;
  /** Who has it in the end; nobody, when nobody wanted it. */
  buyer?: Manager;
  /** In ETH, what it goes for in the end. */
  price?: number;
  /** Offered to one manager alone, and what is given for it besides the price. */
  isDirect?: boolean;
  inReturn?: Card[];
  /** An offer without a price follows the floor price: it asks so many times as much. */
  floors?: number;
}

interface Bid {
  manager: Manager;
  date: number;
  /** In ETH. */
  price: number;
}

const STEP = 0.0001;

/** All bids on an auction or a bundle, the first one first. They lead to its buyer and price. */
export const bidsOf = remembered(
  5000,
  ({ id, start, end, buyer, price = 0 }: Listing): Bid[] => {
    if (!buyer) return [];
    const chance = chanceFor('bids', id);
    const count = Math.min(chance.whole(1, 14), Math.round((price - LEAST) / STEP) + 1);
    const first = price * chance.between(0.3, 0.7);
    // Most come shortly before the end.
    const dates = Array.from({ length: count }, () => end - (end - start) * chance.next() ** 2).sort((a, b) => a - b);
    const bids = dates.map((date, i): Bid => {
      const linear = roundedPrice(price - ((price - first) * (count - 1 - i)) / count);
      const most = price - (count - 1 - i) * STEP;
      return {
        manager: chance.pick(otherManagers()),
        date: Math.round(date),
        price: roundedPrice(Math.min(linear, most)),
      };
    });
    return bids.map((bid, i) => (i === count - 1 ? { ...bid, manager: buyer } : bid));
  },
  ({ id }) => id,
);
export const bidsUntil = (listing: Listing, now: number) => bidsOf(listing).filter(({ date }) => date <= now);

/** In ETH: the highest bid, or what is asked. */
export const priceOf = (listing: Listing, now: number): number => {
  const { kind, cards, end, floors, price = 0 } = listing;
  if (floors) {
    const instant = Math.min(now, end - 1);
    const floor = floorOf(lotOf(cards[0], instant), instant);
    return Math.max(floor, roundedPrice(floor * floors));
  }
  if (kind === ListingKinds.InstantBuy || kind === ListingKinds.Offer) return price;
  const [first] = bidsOf(listing);
  return bidsUntil(listing, now).at(-1)?.price ?? Math.max(LEAST, roundedPrice((first?.price ?? price) * 0.9));
};

/** What has to be bid at least; nothing once it has ended. */
export const nextBidOf = (listing: Listing, now: number) =>
  now < listing.end ? roundedPrice(priceOf(listing, now) * 1.05 + STEP) : 0;
