import type { Currencies } from '@/constants/currencies';
import { formatPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/**
 * Amounts in the currency they are in: nothing is converted. No price gives `NO_PRICE`, which a display function
 * replaces. The hooks for ETH and for the main currency stand on it.
 */
export const useFormatPrice = () => {
  const locale = useLocale();
  return (amount: number | undefined, currency: Currencies, maxDigits?: number, minDigits?: number) =>
    formatPrice(amount, currency, locale, maxDigits, minDigits);
};
