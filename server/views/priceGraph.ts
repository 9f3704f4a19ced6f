import { CardSeasonTypes, LowercaseCardStatuses as Kind } from '@/constants/cards';
import { CurrenciesSymbols, type Currencies } from '@/constants/currencies';
import { RestrictedTransactionTypes as Type, Transactions } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { PriceGraphAnswer } from '@/records/priceGraph';
import { grouped } from '../core/groups';
import { cardSeasonOf } from '../world/cards';
import { ledgerOf } from '../world/ledger';
import type { Manager } from '../world/managers';
import { FIRST_SALES, pastSales, type PastSale } from '../world/pastSales';
import { floorOf, valuationOf } from '../world/prices';
import type { CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';
import { cardRecord } from './card';
import { isoTime } from './date';
import { managerEntry } from './manager';
import { amounts } from './price';

interface GraphFilters {
  player: Player;
  scarcity: CardScarcity;
  currency: Currencies;
  from: number;
  to: number;
  season: CardSeasonTypes;
  /** Years; empty for all. */
  seasons: number[];
  withExpired: boolean;
}

const TYPES: Partial<Record<Transactions, Type>> = {
  [Transactions['Direct offers']]: Type.DirectOffer,
  [Transactions['Public offers']]: Type.PublicOffer,
  [Transactions['Expired listings']]: Type.PublicOffer,
  [Transactions['Instant buys']]: Type.InstantBuy,
};
const KINDS: Partial<Record<Kind, Type>> = {
  [Kind.DirectOffer]: Type.DirectOffer,
  [Kind.SingleSaleOffer]: Type.PublicOffer,
  [Kind.InstantBuy]: Type.InstantBuy,
};

type Sale = Omit<PastSale, 'kind'> & { kind: Transactions; type: Type };

/** What the manager has bought and sold himself. */
const ownSales = (manager: Manager, { player, scarcity, from, to }: GraphFilters, now: number): Sale[] =>
  ledgerOf(manager, now)
    .filter(({ card, price, date }) => card.player === player && card.scarcity === scarcity && price && date >= from)
    .filter(({ date }) => date <= to)
    .map(({ card, date, from: seller, to: buyer, price, kind }) => ({
      card,
      date,
      seller,
      buyer,
      price,
      kind: buyer === manager ? Transactions['Your purchases'] : Transactions['Your sales'],
      type: KINDS[kind] ?? Type.Auction,
    }));

const isNew = ({ card, date }: Pick<Sale, 'card' | 'date'>) => card.season === cardSeasonOf(date);
/** Auctions sell new cards alone; the other series are split. */
const seriesOf = (sale: Sale): Transactions =>
  sale.kind === Transactions.Auctions
    ? sale.kind
    : (`${sale.kind} ${isNew(sale) ? 'new season' : 'classic'}` as Transactions);

/** At most so many points of the valuation: one a day for a season's quarter. */
const POINTS = 90;

/** The price history of a player's cards. */
export const priceGraph = (filters: GraphFilters, manager: Manager | undefined, now: number): PriceGraphAnswer => {
  const { player, scarcity, currency, season, seasons, withExpired, from, to } = filters;
  const { All, Classic, InSeason } = CardSeasonTypes;
  const others = pastSales(player, scarcity, from, Math.min(to, now)).map((sale) => {
    return { ...sale, type: TYPES[sale.kind] ?? Type.Auction };
  });
  const sales = [...others, ...(manager ? ownSales(manager, filters, now) : [])]
    .filter(({ kind }) => withExpired || kind !== Transactions['Expired listings'])
    .filter((sale) => season === All || isNew(sale) === (season === InSeason))
    .filter(({ card }) => !seasons.length || seasons.includes(card.season));
  const series = grouped(sales.map((sale) => [seriesOf(sale), sale]));

  const first = Math.max(from, FIRST_SALES);
  const step = Math.max(ONE_DAY_AS_MS, (now - first) / POINTS);
  const days = Array.from({ length: Math.max(0, Math.ceil((now - first) / step)) }, (_, i) => first + i * step);
  const history = (split: CardSeasonTypes) => ({
    split,
    data: days.flatMap((day) => {
      const { eth } = valuationOf({ player, scarcity, season: split }, day);
      return eth > 0 ? [{ x: isoTime(day), y: amounts(eth)[currency] }] : [];
    }),
  });
  return {
    floor: Math.max(0, amounts(floorOf({ player, scarcity, season }, now))[currency]),
    history: history(season),
    histories: [Classic, InSeason].filter((split) => season === All || season === split).map(history),
    prices: [...series].map(([id, list]) => ({
      id,
      min_date: isoTime(first),
      data: list.map((sale) => ({
        x: sale.date,
        y: amounts(sale.price)[currency],
        date: isoTime(sale.date),
        type: sale.type,
        currency: CurrenciesSymbols[currency],
        buyer: sale.buyer?.nickname,
        buyerPictureUrl: sale.buyer && managerEntry(sale.buyer).PictureUrl,
        seller: sale.type === Type.Auction ? 'Vexalo' : sale.seller?.nickname,
        sellerPictureUrl: sale.seller && managerEntry(sale.seller).PictureUrl,
        card: cardRecord(sale.card, now),
        was_new_season: isNew(sale),
      })),
    })),
  };
};
