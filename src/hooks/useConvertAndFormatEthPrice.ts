import { useCallback } from 'react';
import type { Currencies } from '@/constants/currencies';
import type { PriceInfo } from '@/records/prices';
import { useGlobalEthToCurrencyFormatter } from './useGlobalEthToCurrencyFormatter';

/** ETH amounts at the rates of a past day, such as that of a sale. At today's: `useGlobalEthToCurrencyFormatter`. */
export const useConvertAndFormatEthPrice = () => {
  const format = useGlobalEthToCurrencyFormatter();
  return useCallback(
    (amount: number | undefined, currency?: Currencies, rates?: PriceInfo | null) =>
      format(amount, currency, undefined, undefined, rates),
    [format],
  );
};
