import type { Currencies } from '@/constants/currencies';
import type { PriceInfo } from '@/records/prices';
import { useGlobalEthToCurrencyFormatter } from './useGlobalEthToCurrencyFormatter';

/** Returns a formatter that converts ETH amounts at the given exchange rates, or at the current ones. */
export const useConvertAndFormatEthPrice = () => {
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  return (amount: number | undefined, currency?: Currencies, rates?: PriceInfo | null) =>
    formatEthPrice(amount, currency, undefined, undefined, rates ?? undefined);
};
