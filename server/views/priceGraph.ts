import { CardSeasonTypes, LowercaseCardStatuses as Kind } from '@/constants/cards';
import { CurrenciesSymbols, type Currencies } from '@/constants/currencies';
import { RestrictedTransactionTypes as Type, Transactions } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { PriceGraphResponse } from '@/records/priceGraph';
import { groupBy } from '../core/groups';
import { getCardSeason } from '../world/cards';
import { ledgerOf } from '../world/ledger';
import type { Manager } from '../world/managers';
import { FIRST_SALE_DATE, getPastSales, type PastSale } from '../world/pastSales';
import { getFloorPrice, getValuation } from '../world/prices';
import type { CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toManagerEntry } from './manager';
import { toCurrencyValues } from './price';

interface GraphFilters {
  player: Player;
  scarcity: CardScarcity;
  currency: Currencies;
  from: number;
  to: number;
  season: CardSeasonTypes;
  /** Years of the seasons to include. If empty, all seasons are included. */
  seasons: number[];
  withExpired: boolean;
}

const TYPES_BY_TRANSACTION: Partial<Record<Transactions, Type>> = {
  [Transactions['Direct offers']]: Type.DirectOffer,
  [Transactions['Public offers']]: Type.PublicOffer,
  [Transactions['Expired listings']]: Type.PublicOffer,
  [Transactions['Instant buys']]: Type.InstantBuy,
};
const TYPES_BY_KIND: Partial<Record<Kind, Type>> = {
  [Kind.DirectOffer]: Type.DirectOffer,
  [Kind.SingleSaleOffer]: Type.PublicOffer,
  [Kind.InstantBuy]: Type.InstantBuy,
};

type Sale = Omit<PastSale, 'kind'> & { kind: Transactions; type: Type };

/** Returns the manager's own purchases and sales of the player's cards. */
const getOwnTrades = (manager: Manager, { player, scarcity, from, to }: GraphFilters, now: number): Sale[] =>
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
      type: TYPES_BY_KIND[kind] ?? Type.Auction,
    }));

const isNewSeason = ({ card, date }: Pick<Sale, 'card' | 'date'>) => card.season === getCardSeason(date);
/** Returns the graph's series that a sale belongs to. Auctions are a single series because they only sell new cards. */
const getSeries = (sale: Sale): Transactions =>
  sale.kind === Transactions.Auctions
    ? sale.kind
    : (`${sale.kind} ${isNewSeason(sale) ? 'new season' : 'classic'}` as Transactions);

/** Maximum number of points in a valuation line, enough for one a day over three months. */
const MAX_POINTS = 90;

/** Returns the price history of a player's cards. */
export const priceGraph = (filters: GraphFilters, manager: Manager | undefined, now: number): PriceGraphResponse => {
  const { player, scarcity, currency, season, seasons, withExpired, from, to } = filters;
  const { All, Classic, InSeason } = CardSeasonTypes;
  const otherSales = getPastSales(player, scarcity, from, Math.min(to, now)).map((sale) => {
    return { ...sale, type: TYPES_BY_TRANSACTION[sale.kind] ?? Type.Auction };
  });
  const sales = [...otherSales, ...(manager ? getOwnTrades(manager, filters, now) : [])]
    .filter(({ kind }) => withExpired || kind !== Transactions['Expired listings'])
    .filter((sale) => season === All || isNewSeason(sale) === (season === InSeason))
    .filter(({ card }) => !seasons.length || seasons.includes(card.season));
  const series = groupBy(sales.map((sale) => [getSeries(sale), sale]));

  const startDate = Math.max(from, FIRST_SALE_DATE);
  const stepMs = Math.max(ONE_DAY_AS_MS, (now - startDate) / MAX_POINTS);
  const dates = Array.from(
    { length: Math.max(0, Math.ceil((now - startDate) / stepMs)) },
    (_, i) => startDate + i * stepMs,
  );
  const toHistory = (seasonType: CardSeasonTypes) => ({
    split: seasonType,
    data: dates.flatMap((date) => {
      const { eth } = getValuation({ player, scarcity, season: seasonType }, date);
      return eth > 0 ? [{ x: toIsoTime(date), y: toCurrencyValues(eth)[currency] }] : [];
    }),
  });
  return {
    floor: Math.max(0, toCurrencyValues(getFloorPrice({ player, scarcity, season }, now))[currency]),
    history: toHistory(season),
    histories: [Classic, InSeason].filter((seasonType) => season === All || season === seasonType).map(toHistory),
    prices: [...series].map(([id, seriesSales]) => ({
      id,
      min_date: toIsoTime(startDate),
      data: seriesSales.map((sale) => ({
        x: sale.date,
        y: toCurrencyValues(sale.price)[currency],
        date: toIsoTime(sale.date),
        type: sale.type,
        currency: CurrenciesSymbols[currency],
        buyer: sale.buyer?.nickname,
        buyerPictureUrl: sale.buyer && toManagerEntry(sale.buyer).PictureUrl,
        seller: sale.type === Type.Auction ? 'Vexalo' : sale.seller?.nickname,
        sellerPictureUrl: sale.seller && toManagerEntry(sale.seller).PictureUrl,
        card: toCardRecord(sale.card, now),
        was_new_season: isNewSeason(sale),
      })),
    })),
  };
};
