import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { ValuationOrigins } from '@/constants/market';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import type {
  CurrencyValues,
  MarketPriceRecord,
  MarketPricesBySeason,
  SeasonPriceTable,
  PriceSplit,
  TradingAverageRecord,
} from '@/records/prices';

// The API writes one price in four forms. Where an amount is missing it sends -1, 0 or nothing.

/** The price tables of a player, as the prices request has them too. */
export const getPlayerPricesFromPlayerInfo = (playerId: string, split?: PriceSplit | null) => {
  const tableOf = (kind: 'bestMarketPrice' | 'valuation'): SeasonPriceTable =>
    Object.fromEntries(
      Object.values(CardSeasonTypes).map((season) => {
        const prices = Object.entries(split ?? {}).map(([scarcity, seasons]) => [scarcity, seasons?.[season]?.[kind]]);
        return [season, Object.fromEntries(prices.filter(([, price]) => price))];
      }),
    );
  return { id: playerId, floor: tableOf('bestMarketPrice'), last_avg: tableOf('valuation') };
};

/** -1 for no price. What costs nothing in ETH has no price in any currency. */
export const getPriceOfValues = (currency: Currencies, values?: CurrencyValues | null): number =>
  values && values.eth > 0 ? (values[currency] ?? -1) : -1;

const MARKET_FIELDS = {
  [Currencies.eth]: 'Price',
  [Currencies.eur]: 'PriceEur',
  [Currencies.gbp]: 'PriceGbp',
  [Currencies.usd]: 'PriceUsd',
} as const;

export const getGenericMarketPriceForCurrency = (currency: Currencies, values: CurrencyValues): number =>
  values[currency] ?? 0;

/** 0 for no price. */
export const getPriceForCurrencyValues = (currency: Currencies, values?: CurrencyValues | null): number =>
  values?.eth ? getGenericMarketPriceForCurrency(currency, values) : 0;

/** -1 for no price. */
export const getMarketPriceForCurrency = (currency: Currencies, record?: MarketPriceRecord | null): number =>
  !record || record.Price === 0 ? -1 : (record[MARKET_FIELDS[currency]] ?? -1);

/** As `getMarketPriceForCurrency`, but an ETH price that is missing or negative leaves no price in any currency. */
export const getMarketPrice = (record: MarketPriceRecord | null | undefined, currency: Currencies): number =>
  record && record.Price > 0 ? getMarketPriceForCurrency(currency, record) : -1;

/** In the main and the second currency; 0 for a second one that is not chosen. */
export const getMarketPrices = (
  record: MarketPriceRecord | null | undefined,
  mainCurrency: Currencies,
  secondaryCurrency?: Currencies | null,
): [number, number] => {
  if (!record || !(record.Price > 0)) return [-1, -1];
  return [getMarketPrice(record, mainCurrency), secondaryCurrency ? getMarketPrice(record, secondaryCurrency) : 0];
};

/** The price of in-season cards where there is one, else that of all cards. */
export const getInSeasonPrice = (prices: MarketPricesBySeason | null | undefined, currency: Currencies) => {
  const inSeason = prices?.[CardSeasonTypes.InSeason];
  const season = inSeason && inSeason.Price > 0 ? CardSeasonTypes.InSeason : CardSeasonTypes.All;
  return { price: getMarketPriceForCurrency(currency, prices?.[season]), season };
};

/** Nothing for common cards, which nobody sells. */
export const getPriceForSeasonAndScarcity = (
  table: SeasonPriceTable | null | undefined,
  season: CardSeasonTypes,
  scarcity: UppercaseScarcities,
  currency: Currencies,
) => {
  const cell = table?.[season]?.[scarcity as TradableUppercaseScarcities];
  return { price: cell?.[currency], valuationOrigin: cell?.origin || undefined };
};

/** For the chosen seasons of a filter: a split of its own only when it is chosen alone. */
export const getPriceForSeasonsAndScarcity = (
  table: SeasonPriceTable | null | undefined,
  seasons: readonly string[],
  scarcity: TradableUppercaseScarcities,
  currency: Currencies,
) => {
  const [only] = seasons.length === 1 ? seasons : [];
  const isSplit =
    only === CardSeasonTypes.Classic || (only === CardSeasonTypes.InSeason && table?.[CardSeasonTypes.InSeason]);
  return getPriceForSeasonAndScarcity(table, isSplit ? only : CardSeasonTypes.All, scarcity, currency);
};

const AVERAGE_FIELDS = {
  [Currencies.eth]: 'Average',
  [Currencies.eur]: 'EurAverage',
  [Currencies.gbp]: 'GbpAverage',
  [Currencies.usd]: 'UsdAverage',
} as const;

/** What cards went for lately. 0 is a real average here; -1 is none. */
export const getTradingAverageForCurrency = (currency: Currencies, averages?: TradingAverageRecord | null): number =>
  averages?.[AVERAGE_FIELDS[currency]] ?? -1;

/** In one currency and, if it is chosen, a second; -1 for none. What a card was first offered for is no average. */
export const getTradingAverages = (
  record: TradingAverageRecord | null | undefined,
  currency: Currencies,
  secondaryCurrency?: Currencies | null,
): [number, number] => {
  if (!record || !(record.Average > 0) || record.ValuationOrigin === ValuationOrigins.startingPrice) return [-1, -1];
  const second = secondaryCurrency ? getTradingAverageForCurrency(secondaryCurrency, record) : -1;
  return [getTradingAverageForCurrency(currency, record), second];
};
