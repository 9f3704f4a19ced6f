import { CardSeasonTypes, LowercaseCardStatuses as Kind } from '@/constants/cards';
import { CurrenciesSymbols, type Currencies } from '@/constants/currencies';
import { RestrictedTransactionTypes as Type, Transactions } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { PriceGraphResponse } from '@/records/priceGraph';
import { groupBy } from '../core/groups';
import { getCurrentCardSeason } from '../world/cards';
import { ledgerOf } from '../world/ledger';
import type { Manager } from '../world/managers';
import { FIRST_SALE_DATE, getPastSales, type PastSale } from '../world/pastSales';
import { getFloorPrice, getValuation } from '../world/prices';
import type { CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toPublicManagerProfile } from './manager';
import { toCurrencyValues } from './price';

interface PriceGraphFilters {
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

const TYPE_BY_TRANSACTION: Partial<Record<Transactions, Type>> = {
  [Transactions['Direct offers']]: Type.DirectOffer,
  [Transactions['Public offers']]: Type.PublicOffer,
  [Transactions['Expired listings']]: Type.PublicOffer,
  [Transactions['Instant buys']]: Type.InstantBuy,
};
const TYPE_BY_MOVE_KIND: Partial<Record<Kind, Type>> = {
  [Kind.DirectOffer]: Type.DirectOffer,
  [Kind.SingleSaleOffer]: Type.PublicOffer,
  [Kind.InstantBuy]: Type.InstantBuy,
};

type Sale = Omit<PastSale, 'kind'> & { kind: Transactions; type: Type };

/** Returns the manager's own purchases and sales of the player's cards. */
const getOwnTransactions = (manager: Manager, { player, scarcity, from, to }: PriceGraphFilters, now: number): Sale[] =>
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
      type: TYPE_BY_MOVE_KIND[kind] ?? Type.Auction,
    }));

const isInSeasonSale = ({ card, date }: Pick<Sale, 'card' | 'date'>) => card.season === getCurrentCardSeason(date);
/** Returns the graph series that a sale belongs to. Auctions form a single series because they only sell new cards. */
const getSeries = (sale: Sale): Transactions =>
  sale.kind === Transactions.Auctions
    ? sale.kind
    : (`${sale.kind} ${isInSeasonSale(sale) ? 'new season' : 'classic'}` as Transactions);

/** Maximum number of points in a valuation line, enough for one point a day over three months. */
const MAX_VALUATION_POINTS = 90;

/** Returns the price history of a player's cards. */
export const priceGraph = (
  filters: PriceGraphFilters,
  manager: Manager | undefined,
  now: number,
): PriceGraphResponse => {
  const { player, scarcity, currency, season, seasons, withExpired, from, to } = filters;
  const { All, Classic, InSeason } = CardSeasonTypes;
  const marketSales = getPastSales(player, scarcity, from, Math.min(to, now)).map((sale) => {
    return { ...sale, type: TYPE_BY_TRANSACTION[sale.kind] ?? Type.Auction };
  });
  const sales = [...marketSales, ...(manager ? getOwnTransactions(manager, filters, now) : [])]
    .filter(({ kind }) => withExpired || kind !== Transactions['Expired listings'])
    .filter((sale) => season === All || isInSeasonSale(sale) === (season === InSeason))
    .filter(({ card }) => !seasons.length || seasons.includes(card.season));
  const series = groupBy(sales.map((sale) => [getSeries(sale), sale]));

  const startDate = Math.max(from, FIRST_SALE_DATE);
  const stepMs = Math.max(ONE_DAY_AS_MS, (now - startDate) / MAX_VALUATION_POINTS);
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
        buyerPictureUrl: sale.buyer && toPublicManagerProfile(sale.buyer).PictureUrl,
        seller: sale.type === Type.Auction ? 'Vexalo' : sale.seller?.nickname,
        sellerPictureUrl: sale.seller && toPublicManagerProfile(sale.seller).PictureUrl,
        card: toCardRecord(sale.card, now),
        was_new_season: isInSeasonSale(sale),
      })),
    })),
  };
};
