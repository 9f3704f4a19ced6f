import { Currencies } from '@/constants/currencies';
import type { PriceRange } from '@/records/market';
import type { PriceInfo } from '@/records/prices';

/** A typed number. Both "1,5" and "1.5" are one and a half, nothing is 0, and what is no number gives NaN. */
export const safelyConvertToNumber = (text: string): number => Number(text.replace(',', '.'));

const getWorth = (currency: Currencies, priceInfo?: PriceInfo | null): number =>
  priceInfo?.[currency] || (currency === Currencies.eth ? 1 : 0);

/** Whether the rates between both currencies are known. */
export const canConvert = (to: Currencies, from: Currencies, priceInfo?: PriceInfo | null): boolean =>
  to === from || (getWorth(to, priceInfo) > 0 && getWorth(from, priceInfo) > 0);

/** Without a rate the amount comes back as it is; -1 stands for "no price" and is never converted. */
export const convertPrice = (
  amount: number,
  to: Currencies,
  from: Currencies,
  priceInfo?: PriceInfo | null,
): number => {
  if (to === from || amount === -1 || !canConvert(to, from, priceInfo)) return amount;
  return (amount * getWorth(to, priceInfo)) / getWorth(from, priceInfo);
};

export const convertEthPrice = (amount: number, currency: Currencies, priceInfo?: PriceInfo | null): number =>
  convertPrice(amount, currency, Currencies.eth, priceInfo);

export const convertPriceToEth = (amount: number, currency: Currencies, priceInfo?: PriceInfo | null): number =>
  convertPrice(amount, Currencies.eth, currency, priceInfo);

/** More than any card costs, in any currency. */
const NO_LIMIT = '1000000000';
/** The upper bound of a price filter. An empty one restricts nothing, where a server might read 0. */
export const getUpperBound = (typed: string) => typed.trim() || NO_LIMIT;
/** The ETH amounts to search between, from what was typed into a price filter. */
export const getEthBounds = (currency: Currencies, [from, to]: PriceRange, priceInfo?: PriceInfo | null): number[] =>
  [from, getUpperBound(to)].map((typed) => convertPriceToEth(safelyConvertToNumber(typed), currency, priceInfo));

/** The smaller a number, the more decimals it keeps: below 0.000001 eight, from 10 on none. */
const DECIMALS = [
  { below: 0.000001, decimals: 8 },
  { below: 0.00001, decimals: 7 },
  { below: 0.0001, decimals: 6 },
  { below: 0.001, decimals: 5 },
  { below: 0.1, decimals: 4 },
  { below: 1, decimals: 3 },
  { below: 10, decimals: 2 },
];
export const safelyFixNumber = (value: number): number =>
  Number(value.toFixed(DECIMALS.find(({ below }) => value < below)?.decimals ?? 0));

/**
 * The bounds of a price filter in another currency. What cannot be read stays as it was typed. Nothing while the rates are
 * not known: the currency must stay then, as the same numbers would ask for other prices.
 */
export const getConvertedPriceRange = (
  range: PriceRange,
  to: Currencies,
  from: Currencies,
  priceInfo?: PriceInfo | null,
): PriceRange | undefined => {
  const convert = (typed: string) => {
    const amount = safelyConvertToNumber(typed);
    if (!typed.trim() || Number.isNaN(amount)) return typed;
    return String(safelyFixNumber(convertPrice(amount, to, from, priceInfo)));
  };
  return canConvert(to, from, priceInfo) ? [convert(range[0]), convert(range[1])] : undefined;
};
