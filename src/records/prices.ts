import type { CardSeasonTypes } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type { ValuationOrigins } from '@/constants/market';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';

export interface PriceObject {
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

/** What cards went for lately: in ETH and in money. */
export interface TradingAverageRecord {
  Average: number;
  EurAverage: number;
  GbpAverage: number;
  UsdAverage: number;
  /** How it was found; only some answers tell it. */
  ValuationOrigin?: ValuationOrigins | '';
  /** Without one it is that of the ETH average. */
  ValuationOriginFiat?: ValuationOrigins | '';
}

/** What a card was worth on a past day: in ETH and in money. */
export type PastValuationRecord = Record<'Valuation' | 'Eur' | 'Gbp' | 'Usd', number>;

export type MarketPricesBySeason = Partial<Record<CardSeasonTypes, MarketPriceRecord>>;

export type SeasonPrice = CurrencyValues & {
  /** How the price was found, such as "7d"; only valuations tell it. */
  origin?: string;
  period?: string;
};

/** A scarcity without prices has no entry. */
export type SeasonPriceTable = Partial<
  Record<CardSeasonTypes, Partial<Record<TradableUppercaseScarcities, SeasonPrice>>>
>;

/** What a player's cards of a scarcity and season split cost, and how many there are. Any of it can be missing. */
export interface CardPrices {
  /** The floor price. */
  bestMarketPrice?: SeasonPrice;
  /** The average of the last sales. */
  valuation?: SeasonPrice;
  supply?: number;
}

export type PriceSplit = Partial<
  Record<TradableUppercaseScarcities, Partial<Record<CardSeasonTypes, CardPrices | null>>>
>;

/** What one ETH is worth in each currency. */
export type PriceInfo = Partial<Record<Currencies, number>>;
