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

export type PriceWithOrigin = CurrencyValues & {
  /** What the price is based on, such as "7d". Only set for valuations. */
  origin?: string;
  period?: string;
};

/** Prices by season type and scarcity. Scarcities without a price are missing. */
export type PricesBySeasonAndScarcity = Partial<
  Record<CardSeasonTypes, Partial<Record<TradableUppercaseScarcities, PriceWithOrigin>>>
>;

/** Prices and supply of a player's cards, for one scarcity and season type. */
export interface CardPricesAndSupply {
  /** Floor price. */
  bestMarketPrice?: PriceWithOrigin;
  /** Average price of the last sales. */
  valuation?: PriceWithOrigin;
  supply?: number;
}

export type CardPricesByScarcityAndSeason = Partial<
  Record<TradableUppercaseScarcities, Partial<Record<CardSeasonTypes, CardPricesAndSupply | null>>>
>;

/** Value of one ETH in each currency. */
export type EthExchangeRates = Partial<Record<Currencies, number>>;
