import { Currencies } from '@/constants/currencies';
import type { PriceRange } from '@/records/market';
import type { EthExchangeRates } from '@/records/prices';

/**
 * Parses a number that the user typed, with a comma or a period: "1,5" or "1.5". Returns 0 for an empty text and `NaN`
 * for anything that isn't a number.
 */
export const safelyConvertToNumber = (text: string): number => Number(text.replace(',', '.'));

const getExchangeRate = (currency: Currencies, priceInfo?: EthExchangeRates | null): number =>
  priceInfo?.[currency] || (currency === Currencies.eth ? 1 : 0);

/** Whether the currencies are the same or both exchange rates are available. */
export const canConvert = (to: Currencies, from: Currencies, priceInfo?: EthExchangeRates | null): boolean =>
  to === from || (getExchangeRate(to, priceInfo) > 0 && getExchangeRate(from, priceInfo) > 0);

/**
 * Converts an amount to another currency. Returns it unchanged if there is no exchange rate, or if it is -1, which
 * means "no price".
 */
export const convertPrice = (
  amount: number,
  to: Currencies,
  from: Currencies,
  priceInfo?: EthExchangeRates | null,
): number => {
  if (to === from || amount === -1 || !canConvert(to, from, priceInfo)) return amount;
  return (amount * getExchangeRate(to, priceInfo)) / getExchangeRate(from, priceInfo);
};

export const convertEthPrice = (amount: number, currency: Currencies, priceInfo?: EthExchangeRates | null): number =>
  convertPrice(amount, currency, Currencies.eth, priceInfo);

export const convertPriceToEth = (amount: number, currency: Currencies, priceInfo?: EthExchangeRates | null): number =>
  convertPrice(amount, Currencies.eth, currency, priceInfo);

/** Upper bound of a price filter without a limit. Higher than the price of any card, in any currency. */
const NO_LIMIT = '1000000000';
/**
 * Returns the upper bound of a price filter. An empty bound is replaced with a very high one because the server might
 * read it as 0.
 */
export const getUpperPriceBound = (input: string) => input.trim() || NO_LIMIT;
/** Converts the bounds that the user typed into a price filter to ETH. */
export const getEthPriceBounds = (
  currency: Currencies,
  [from, to]: PriceRange,
  priceInfo?: EthExchangeRates | null,
): number[] =>
  [from, getUpperPriceBound(to)].map((input) => convertPriceToEth(safelyConvertToNumber(input), currency, priceInfo));

/** Number of decimals to keep, by the size of the number. Numbers from 10 up have no decimals. */
const DECIMALS_BY_SIZE = [
  { below: 0.000001, decimals: 8 },
  { below: 0.00001, decimals: 7 },
  { below: 0.0001, decimals: 6 },
  { below: 0.001, decimals: 5 },
  { below: 0.1, decimals: 4 },
  { below: 1, decimals: 3 },
  { below: 10, decimals: 2 },
];
export const safelyFixNumber = (value: number): number =>
  Number(value.toFixed(DECIMALS_BY_SIZE.find(({ below }) => value < below)?.decimals ?? 0));

/**
 * Converts the bounds of a price filter to another currency. Bounds that aren't numbers are returned unchanged. Returns
 * `undefined` if an exchange rate is missing. The filter must then keep its currency, because the same numbers would
 * mean different prices in the new currency.
 */
export const getConvertedPriceRange = (
  range: PriceRange,
  to: Currencies,
  from: Currencies,
  priceInfo?: EthExchangeRates | null,
): PriceRange | undefined => {
  const convertBound = (input: string) => {
    const amount = safelyConvertToNumber(input);
    if (!input.trim() || Number.isNaN(amount)) return input;
    return String(safelyFixNumber(convertPrice(amount, to, from, priceInfo)));
  };
  return canConvert(to, from, priceInfo) ? [convertBound(range[0]), convertBound(range[1])] : undefined;
};
