import { useCallback } from 'react';
import { Currencies } from '@/constants/currencies';
import { useFormatPrice } from './useFormatPrice';

/** Writes amounts that stay in ETH. */
export const useFormatEthPrice = () => {
  const formatPrice = useFormatPrice();
  return useCallback((amount: number | undefined) => formatPrice(amount, Currencies.eth), [formatPrice]);
};
