import { Currencies, CurrenciesSymbols } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { NO_PRICE } from '@/constants/noValue';
import { type PriceInfo } from '@/records/prices';
import { writeSize } from './numbers';
import { canConvert, convertPrice } from './prices';

export const getEthMaxFractionDigit = (amount: number): number => {
  if (amount === 0) return 0;
  if (amount > -0.1 && amount < 0.1) return 4;
  if (amount < 10) return 3;
  return amount < 100 ? 1 : 0;
};

export const getFiatMaxFractionDigit = (amount: number): number => {
  if (amount === 0) return 0;
  if (amount < 10) return 2;
  return amount < 100 ? 1 : 0;
};

export const getMaxFractionDigit = (amount: number, currency: Currencies): number =>
  currency === Currencies.eth ? getEthMaxFractionDigit(amount) : getFiatMaxFractionDigit(amount);

/** Small amounts keep their last zeros: "Ξ 0.0500", "€0.00". So does every negative amount of money. */
export const getMinFractionDigit = (amount: number, currency: Currencies): number => {
  if (amount === 0) return 0;
  if (currency === Currencies.eth) return amount > -0.1 && amount < 0.1 ? 4 : 0;
  return amount < 0.01 ? 2 : 0;
};

const NO_BREAK_SPACE = '\u00A0';

/**
 * A price as the language writes it: "€1,235", "Ξ 0.0500", "1 235 €". No price gives `NO_PRICE`.
 * The digits follow the size of the amount unless they are given.
 */
export const formatPrice = (
  amount: number | undefined,
  currency: Currencies,
  locale: Locales,
  maxDigits?: number,
  minDigits?: number,
): string => {
  if (amount === undefined || amount === -1 || Number.isNaN(amount)) return NO_PRICE;
  const max = maxDigits ?? getMaxFractionDigit(amount, currency);
  const size = writeSize(amount, locale, max, minDigits ?? getMinFractionDigit(amount, currency));
  const symbol = CurrenciesSymbols[currency];
  const isEth = currency === Currencies.eth;
  const isFrench = locale === Locales.fr;

  if (amount >= 0) {
    if (isFrench) return size + NO_BREAK_SPACE + symbol;
    return isEth ? symbol + NO_BREAK_SPACE + size : symbol + size;
  }
  // A loss stands closer together, with one blank after the symbol of money.
  if (isFrench) return `-${size.replace(/\s/g, '')}${symbol}${isEth ? '' : ' '}`;
  return isEth ? `-${symbol}${size}` : `${symbol} -${size}`;
};

/** A price in another currency than it came in. While the rate is unknown it stays in its own. */
export const convertAndFormatPrice = (
  amount: number | undefined,
  to: Currencies,
  from: Currencies,
  priceInfo: PriceInfo | null | undefined,
  locale: Locales,
  maxDigits?: number,
  minDigits?: number,
): string =>
  amount !== undefined && canConvert(to, from, priceInfo)
    ? formatPrice(convertPrice(amount, to, from, priceInfo), to, locale, maxDigits, minDigits)
    : formatPrice(amount, from, locale);

export const convertAndFormatEthPrice = (
  amount: number | undefined,
  currency: Currencies,
  priceInfo: PriceInfo | null | undefined,
  locale: Locales,
  maxDigits?: number,
  minDigits?: number,
): string => convertAndFormatPrice(amount, currency, Currencies.eth, priceInfo, locale, maxDigits, minDigits);
