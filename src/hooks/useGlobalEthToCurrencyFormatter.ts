import { useCallback } from 'react';
import type { Currencies } from '@/constants/currencies';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { convertAndFormatEthPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/** Writes ETH amounts in the main currency, or in the one given, at the current rate. */
export const useGlobalEthToCurrencyFormatter = () => {
  const locale = useLocale();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  return useCallback(
    (amount: number | undefined, currency: Currencies = mainCurrency, maxDigits?: number, minDigits?: number) =>
      convertAndFormatEthPrice(amount, currency, priceInfo, locale, maxDigits, minDigits),
    [locale, mainCurrency, priceInfo],
  );
};
