import { useCallback } from 'react';
import type { Currencies } from '@/constants/currencies';
import { useAppSelector } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getEthPrice } from '@/utils/prices';

/** Gives the ETH amount of a typed price at the current rate. */
export const useGetEthPrice = () => {
  const priceInfo = useAppSelector(selectPriceInfo);
  return useCallback((currency: Currencies, typed: string) => getEthPrice(currency, typed, priceInfo), [priceInfo]);
};
