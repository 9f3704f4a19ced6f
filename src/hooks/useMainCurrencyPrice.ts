import { useFormatMainCurrencyPrice } from './useFormatMainCurrencyPrice';

/** Formats an amount in the main currency. For several amounts, use `useFormatMainCurrencyPrice`. */
export const useMainCurrencyPrice = (amount: number | null | undefined, maxDigits?: number, minDigits?: number) =>
  useFormatMainCurrencyPrice()(amount, maxDigits, minDigits);
