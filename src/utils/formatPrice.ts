import { Currencies, CurrenciesSymbols } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { NO_PRICE } from '@/constants/noValue';
import { type EthExchangeRates } from '@/records/prices';
import { formatWithoutSign } from './numbers';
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

/**
 * Returns the minimum number of decimals. Small amounts other than 0 keep their trailing zeros, such as "€0.00" for
 * 0.004 or "Ξ 0.0500", and so do all negative fiat amounts.
 */
export const getMinFractionDigit = (amount: number, currency: Currencies): number => {
  if (amount === 0) return 0;
  if (currency === Currencies.eth) return amount > -0.1 && amount < 0.1 ? 4 : 0;
  return amount < 0.01 ? 2 : 0;
};

const NO_BREAK_SPACE = '\u00A0';

/**
 * Formats a price for the locale: "€1,235", "Ξ 0.0500", "1 235 €". Returns `NO_PRICE` if the amount is missing or -1.
 * Unless given, the number of decimals depends on the amount.
 */
export const formatPrice = (
  amount: number | undefined,
  currency: Currencies,
  locale: Locales,
  maxDecimals?: number,
  minDecimals?: number,
): string => {
  if (amount === undefined || amount === -1 || Number.isNaN(amount)) return NO_PRICE;
  const maxFractionDigits = maxDecimals ?? getMaxFractionDigit(amount, currency);
  const unsignedAmount = formatWithoutSign(
    amount,
    locale,
    maxFractionDigits,
    minDecimals ?? getMinFractionDigit(amount, currency),
  );
  const symbol = CurrenciesSymbols[currency];
  const isEth = currency === Currencies.eth;
  const isFrench = locale === Locales.fr;

  if (amount >= 0) {
    if (isFrench) return unsignedAmount + NO_BREAK_SPACE + symbol;
    return isEth ? symbol + NO_BREAK_SPACE + unsignedAmount : symbol + unsignedAmount;
  }
  // Negative amounts contain no spaces, except for one after the symbol of a fiat currency.
  if (isFrench) return `-${unsignedAmount.replace(/\s/g, '')}${symbol}${isEth ? '' : ' '}`;
  return isEth ? `-${symbol}${unsignedAmount}` : `${symbol} -${unsignedAmount}`;
};

/**
 * Converts a price to another currency and formats it. If there is no exchange rate, the price stays in its original
 * currency.
 */
export const convertAndFormatPrice = (
  amount: number | undefined,
  to: Currencies,
  from: Currencies,
  priceInfo: EthExchangeRates | null | undefined,
  locale: Locales,
  maxDecimals?: number,
  minDecimals?: number,
): string =>
  amount !== undefined && canConvert(to, from, priceInfo)
    ? formatPrice(convertPrice(amount, to, from, priceInfo), to, locale, maxDecimals, minDecimals)
    : formatPrice(amount, from, locale);

export const convertAndFormatEthPrice = (
  amount: number | undefined,
  currency: Currencies,
  priceInfo: EthExchangeRates | null | undefined,
  locale: Locales,
  maxDecimals?: number,
  minDecimals?: number,
): string => convertAndFormatPrice(amount, currency, Currencies.eth, priceInfo, locale, maxDecimals, minDecimals);
