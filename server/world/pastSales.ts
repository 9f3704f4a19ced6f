import { CardSeasonTypes } from '@/constants/cards';
import { Transactions } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { createRandom } from '../core/random';
import { CARD_SEASONS, getCurrentCardSeason, getMaxGallerySerial, getSeasonSupply, type Card } from './cards';
import { getMarketCard } from './galleries';
import { getManagersWithoutAccount, type Manager } from './managers';
import { getFloorPrice, MIN_PRICE, roundPrice } from './prices';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

export interface PastSale {
  card: Card;
  kind: Transactions;
  date: number;
  seller?: Manager;
  /** `undefined` if the listing expired. */
  buyer?: Manager;
  /** In ETH. */
  price: number;
}

const WEIGHTED_SALE_KINDS = [
  Transactions.Auctions,
  Transactions.Auctions,
  Transactions['Public offers'],
  Transactions['Public offers'],
  Transactions['Instant buys'],
  Transactions['Direct offers'],
  Transactions['Expired listings'],
] as const;
/** Daily probability of a sale or expired listing for a player with a talent of 100, by scarcity. */
const DAILY_SALE_PROBABILITIES: Record<CardScarcity, number> = {
  LIMITED: 0.9,
  RARE: 0.5,
  'SUPER RARE': 0.15,
  UNIQUE: 0.02,
};

const FIRST_SEASON = Math.min(...CARD_SEASONS);
/** Start of the first season with cards, as a timestamp. */
export const FIRST_SALE_DATE = Date.UTC(FIRST_SEASON, 7, 1);

const getSalesOnDay = memoize(
  50_000,
  (player: Player, scarcity: CardScarcity, day: number): PastSale[] => {
    const random = createRandom('sales', player.id, scarcity, day);
    const date = Math.round((day + random.next()) * ONE_DAY_AS_MS);
    if (!player.hasCards || !random.chance((DAILY_SALE_PROBABILITIES[scarcity] * player.talent) / 100)) return [];
    const kind = random.pick(WEIGHTED_SALE_KINDS);
    const currentSeason = getCurrentCardSeason(date);
    // Auctioned cards are always in season, because the price graph has no separate series for auctions of classic
    // cards.
    const season =
      kind === Transactions.Auctions
        ? currentSeason
        : random.pick(CARD_SEASONS.filter((cardSeason) => cardSeason <= currentSeason));
    const [first, last] = [
      getMaxGallerySerial({ player, season, scarcity }) + 1,
      getSeasonSupply({ player, scarcity }),
    ] as const;
    const seasonType = season === currentSeason ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic;
    const floor = getFloorPrice({ player, scarcity, season: seasonType }, date);
    if (first > last || floor <= 0) return [];
    const isUnsold = kind === Transactions['Expired listings'];
    const isFromVexalo = kind === Transactions.Auctions || kind === Transactions['Instant buys'];
    return [
      {
        card: getMarketCard({ player, season, scarcity, serial: random.whole(first, last) }),
        kind,
        date,
        seller: isFromVexalo ? undefined : random.pick(getManagersWithoutAccount()),
        buyer: isUnsold ? undefined : random.pick(getManagersWithoutAccount()),
        price: Math.max(
          MIN_PRICE,
          roundPrice(floor * (isUnsold ? random.between(1.4, 2.5) : random.between(0.85, 1.25))),
        ),
      },
    ];
  },
  (player, scarcity, day) => `${player.id} ${scarcity} ${day}`,
);

/** Returns a player's card sales and expired listings between two dates, for one scarcity, oldest first. */
export const getPastSales = (player: Player, scarcity: CardScarcity, from: number, to: number): PastSale[] => {
  const [first, last] = [Math.max(from, FIRST_SALE_DATE), to].map((date) => Math.floor(date / ONE_DAY_AS_MS)) as [
    number,
    number,
  ];
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => getSalesOnDay(player, scarcity, first + i))
    .flat()
    .filter(({ date }) => from <= date && date <= to);
};
