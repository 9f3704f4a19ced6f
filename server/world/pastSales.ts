import { CardSeasonTypes } from '@/constants/cards';
import { Transactions } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { chanceFor } from '../core/random';
import { CARD_SEASONS, cardSeasonOf, lastInGalleries, supplyOfSeason, type Card } from './cards';
import { marketCard } from './galleries';
import { otherManagers, type Manager } from './managers';
import { floorOf, LEAST, roundedPrice } from './prices';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

export interface PastSale {
  card: Card;
  kind: Transactions;
  date: number;
  seller?: Manager;
  /** Nobody, for a listing that expired. */
  buyer?: Manager;
  /** In ETH. */
  price: number;
}

const KINDS = [
  Transactions.Auctions,
  Transactions.Auctions,
  Transactions['Public offers'],
  Transactions['Public offers'],
  Transactions['Instant buys'],
  Transactions['Direct offers'],
  Transactions['Expired listings'],
] as const;
/** How many sales there are a day: the rarer the card, the fewer. */
const OFTEN: Record<CardScarcity, number> = { LIMITED: 0.9, RARE: 0.5, 'SUPER RARE': 0.15, UNIQUE: 0.02 };

const FIRST_SEASON = Math.min(...CARD_SEASONS);
/** There were no cards before. */
export const FIRST_SALES = Date.UTC(FIRST_SEASON, 7, 1);

const salesOn = remembered(
  50_000,
  (player: Player, scarcity: CardScarcity, day: number): PastSale[] => {
    const chance = chanceFor('sales', player.id, scarcity, day);
    const date = Math.round((day + chance.next()) * ONE_DAY_AS_MS);
    if (!player.hasCards || !chance.happens((OFTEN[scarcity] * player.talent) / 100)) return [];
    const kind = chance.pick(KINDS);
    const current = cardSeasonOf(date);
    // The outside game auctions new cards alone.
    const season = kind === Transactions.Auctions ? current : chance.pick(CARD_SEASONS.filter((one) => one <= current));
    const [first, last] = [
      lastInGalleries({ player, season, scarcity }) + 1,
      supplyOfSeason({ player, scarcity }),
    ] as const;
    const split = season === current ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic;
    const floor = floorOf({ player, scarcity, season: split }, date);
    if (first > last || floor <= 0) return [];
    const isUnsold = kind === Transactions['Expired listings'];
    const isFromGame = kind === Transactions.Auctions || kind === Transactions['Instant buys'];
    return [
      {
        card: marketCard({ player, season, scarcity, serial: chance.whole(first, last) }),
        kind,
        date,
        seller: isFromGame ? undefined : chance.pick(otherManagers()),
        buyer: isUnsold ? undefined : chance.pick(otherManagers()),
        price: Math.max(
          LEAST,
          roundedPrice(floor * (isUnsold ? chance.between(1.4, 2.5) : chance.between(0.85, 1.25))),
        ),
      },
    ];
  },
  (player, scarcity, day) => `${player.id} ${scarcity} ${day}`,
);

/** The sales of a player's cards of one scarcity between two instants, the oldest first. */
export const pastSales = (player: Player, scarcity: CardScarcity, from: number, to: number): PastSale[] => {
  const [first, last] = [Math.max(from, FIRST_SALES), to].map((date) => Math.floor(date / ONE_DAY_AS_MS)) as [
    number,
    number,
  ];
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => salesOn(player, scarcity, first + i))
    .flat()
    .filter(({ date }) => from <= date && date <= to);
};
