import { useFormatMainCurrencyPrice } from './useFormatMainCurrencyPrice';

/** One amount that is in the main currency already, as text. For several: `useFormatMainCurrencyPrice`. */
export const useMainCurrencyPrice = (amount: number | null | undefined, maxDigits?: number, minDigits?: number) =>
  useFormatMainCurrencyPrice()(amount, maxDigits, minDigits);
