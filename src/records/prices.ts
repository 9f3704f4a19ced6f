import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { ValuationOrigins } from '@/constants/market';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';

export interface MultiCurrencyPrice {
  /** In ETH. */
  price: number;
  eur: number;
  gbp: number;
  usd: number;
}

export type CurrencyValues = Record<Currencies, number>;

export interface MarketPriceRecord {
  /** In ETH. */
  Price: number;
  PriceEur: number;
  PriceGbp: number;
  PriceUsd: number;
}

/** Average price of recent sales, in ETH and other currencies. */
export interface TradingAverageRecord {
  Average: number;
  EurAverage: number;
  GbpAverage: number;
  UsdAverage: number;
  /** What the average is based on. Only included in some responses. */
  ValuationOrigin?: ValuationOrigins | '';
  /** What the averages in other currencies are based on. If missing, it is the same as `ValuationOrigin`. */
  ValuationOriginFiat?: ValuationOrigins | '';
}

/** Valuation of a card on a past day, in ETH and other currencies. */
export type PastValuationRecord = Record<'Valuation' | 'Eur' | 'Gbp' | 'Usd', number>;

export type MarketPricesBySeason = Partial<Record<CardSeasonTypes, MarketPriceRecord>>;

export type SeasonPrice = CurrencyValues & {
  /** What the price is based on, such as "7d". Only set for valuations. */
  origin?: string;
  period?: string;
};

/** Prices by season type and scarcity. Scarcities without a price are missing. */
export type SeasonPriceTable = Partial<
  Record<CardSeasonTypes, Partial<Record<TradableUppercaseScarcities, SeasonPrice>>>
>;

/** Prices and supply of a player's cards with the same scarcity and season type. */
export interface CardPrices {
  /** Floor price. */
  bestMarketPrice?: SeasonPrice;
  /** Average of the last sales. */
  valuation?: SeasonPrice;
  supply?: number;
}

export type PriceSplit = Partial<
  Record<TradableUppercaseScarcities, Partial<Record<CardSeasonTypes, CardPrices | null>>>
>;

/** Value of one ETH in each currency. */
export type PriceInfo = Partial<Record<Currencies, number>>;
