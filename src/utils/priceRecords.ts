import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { ValuationOrigins } from '@/constants/market';
import type { TradableUppercaseScarcities, UppercaseScarcities } from '@/constants/scarcities';
import type {
  CurrencyValues,
  MarketPriceRecord,
  MarketPricesBySeason,
  PricesBySeasonAndScarcity,
  CardPricesByScarcityAndSeason,
  TradingAverageRecord,
} from '@/records/prices';

// The API sends prices in several formats. Missing amounts are -1, 0 or left out.

/** Converts the prices in a player info response to the format of `PlayerPricesResponse`. */
export const getPlayerPricesFromPlayerInfo = (playerId: string, priceSplit?: CardPricesByScarcityAndSeason | null) => {
  const getPriceTable = (priceKind: 'bestMarketPrice' | 'valuation'): PricesBySeasonAndScarcity =>
    Object.fromEntries(
      Object.values(CardSeasonTypes).map((season) => {
        const prices = Object.entries(priceSplit ?? {}).map(([scarcity, seasons]) => [
          scarcity,
          seasons?.[season]?.[priceKind],
        ]);
        return [season, Object.fromEntries(prices.filter(([, price]) => price))];
      }),
    );
  return { id: playerId, floor: getPriceTable('bestMarketPrice'), last_avg: getPriceTable('valuation') };
};

/** Returns the price in a currency, or -1 if it's missing in this currency or in ETH. */
export const getPriceInCurrency = (currency: Currencies, values?: CurrencyValues | null): number =>
  values && values.eth > 0 ? (values[currency] ?? -1) : -1;

const MARKET_PRICE_FIELDS = {
  [Currencies.eth]: 'Price',
  [Currencies.eur]: 'PriceEur',
  [Currencies.gbp]: 'PriceGbp',
  [Currencies.usd]: 'PriceUsd',
} as const;

export const getGenericMarketPriceForCurrency = (currency: Currencies, values: CurrencyValues): number =>
  values[currency] ?? 0;

/** Returns the price in a currency, or 0 or -1 if it's missing in this currency or in ETH. */
export const getPriceForCurrencyValues = (currency: Currencies, values?: CurrencyValues | null): number =>
  values?.eth ? getGenericMarketPriceForCurrency(currency, values) : 0;

/** Returns a market price in a currency, or -1 if there is none. */
export const getMarketPriceForCurrency = (currency: Currencies, record?: MarketPriceRecord | null): number =>
  !record || record.Price === 0 ? -1 : (record[MARKET_PRICE_FIELDS[currency]] ?? -1);

/** Like `getMarketPriceForCurrency`, but also returns -1 if the ETH price is missing or negative. */
export const getMarketPrice = (record: MarketPriceRecord | null | undefined, currency: Currencies): number =>
  record && record.Price > 0 ? getMarketPriceForCurrency(currency, record) : -1;

/**
 * Returns the price in the main and the secondary currency. The second price is 0 if the user hasn't selected a
 * secondary currency. Both are -1 if there is no price.
 */
export const getMarketPrices = (
  record: MarketPriceRecord | null | undefined,
  mainCurrency: Currencies,
  secondaryCurrency?: Currencies | null,
): [number, number] => {
  if (!record || !(record.Price > 0)) return [-1, -1];
  return [getMarketPrice(record, mainCurrency), secondaryCurrency ? getMarketPrice(record, secondaryCurrency) : 0];
};

/** Returns the price of in-season cards, or the price of all cards if there is no in-season price. */
export const getInSeasonPrice = (prices: MarketPricesBySeason | null | undefined, currency: Currencies) => {
  const inSeason = prices?.[CardSeasonTypes.InSeason];
  const season = inSeason && inSeason.Price > 0 ? CardSeasonTypes.InSeason : CardSeasonTypes.All;
  return { price: getMarketPriceForCurrency(currency, prices?.[season]), season };
};

/**
 * Returns the price of a season's cards of one scarcity, and how it was determined. Common cards have no price because
 * they can't be sold.
 */
export const getPriceForSeasonAndScarcity = (
  priceTable: PricesBySeasonAndScarcity | null | undefined,
  season: CardSeasonTypes,
  scarcity: UppercaseScarcities,
  currency: Currencies,
) => {
  const cell = priceTable?.[season]?.[scarcity as TradableUppercaseScarcities];
  return { price: cell?.[currency], valuationOrigin: cell?.origin || undefined };
};

/**
 * Returns the price for the seasons selected in a filter. If only one season is selected, this is the season's own
 * price. Otherwise, or if the table has no in-season prices, it is the price of all cards.
 */
export const getPriceForSeasonsAndScarcity = (
  priceTable: PricesBySeasonAndScarcity | null | undefined,
  seasons: readonly string[],
  scarcity: TradableUppercaseScarcities,
  currency: Currencies,
) => {
  const [singleSeason] = seasons.length === 1 ? seasons : [];
  const hasOwnPrice =
    singleSeason === CardSeasonTypes.Classic ||
    (singleSeason === CardSeasonTypes.InSeason && priceTable?.[CardSeasonTypes.InSeason]);
  return getPriceForSeasonAndScarcity(priceTable, hasOwnPrice ? singleSeason : CardSeasonTypes.All, scarcity, currency);
};

const AVERAGE_FIELDS = {
  [Currencies.eth]: 'Average',
  [Currencies.eur]: 'EurAverage',
  [Currencies.gbp]: 'GbpAverage',
  [Currencies.usd]: 'UsdAverage',
} as const;

/** Returns the average price of recent sales, or -1 if there is none. 0 is a valid average. */
export const getTradingAverageForCurrency = (currency: Currencies, averages?: TradingAverageRecord | null): number =>
  averages?.[AVERAGE_FIELDS[currency]] ?? -1;

/**
 * Returns the average prices in the main and the secondary currency. A missing average is -1. A starting price doesn't
 * count as an average.
 */
export const getTradingAverages = (
  record: TradingAverageRecord | null | undefined,
  currency: Currencies,
  secondaryCurrency?: Currencies | null,
): [number, number] => {
  if (!record || !(record.Average > 0) || record.ValuationOrigin === ValuationOrigins.startingPrice) return [-1, -1];
  const secondaryAverage = secondaryCurrency ? getTradingAverageForCurrency(secondaryCurrency, record) : -1;
  return [getTradingAverageForCurrency(currency, record), secondaryAverage];
};
