import { useCallback } from 'react';
import type { Currencies } from '@/constants/currencies';
import { formatPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/** Writes prices in the manager's language. No price gives `NO_PRICE`, which a display function replaces. */
export const useFormatPrice = () => {
  const locale = useLocale();
  return useCallback(
    (amount: number | undefined, currency: Currencies, maxDigits?: number, minDigits?: number) =>
      formatPrice(amount, currency, locale, maxDigits, minDigits),
    [locale],
  );
};
