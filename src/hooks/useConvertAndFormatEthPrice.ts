import { useCallback } from 'react';
import type { Currencies } from '@/constants/currencies';
import type { PriceInfo } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { convertAndFormatEthPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/** Writes ETH amounts in the main currency or another one, at the current rates or at those of a past day. */
export const useConvertAndFormatEthPrice = () => {
  const locale = useLocale();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const currentRates = useAppSelector(selectPriceInfo);
  return useCallback(
    (amount: number | undefined, currency: Currencies = mainCurrency, rates: PriceInfo | null = currentRates) =>
      convertAndFormatEthPrice(amount, currency, rates, locale),
    [currentRates, locale, mainCurrency],
  );
};
