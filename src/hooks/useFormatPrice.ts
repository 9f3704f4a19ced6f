import type { Currencies } from '@/constants/currencies';
import { formatPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/**
 * Returns a formatter for amounts in a given currency, without conversion. Missing prices are formatted as `NO_PRICE`.
 */
export const useFormatPrice = () => {
  const locale = useLocale();
  return (amount: number | undefined, currency: Currencies, maxDigits?: number, minDigits?: number) =>
    formatPrice(amount, currency, locale, maxDigits, minDigits);
};
