import type { Currencies } from '@/constants/currencies';
import type { PriceInfo } from '@/records/prices';
import { useGlobalEthToCurrencyFormatter } from './useGlobalEthToCurrencyFormatter';

/** ETH amounts at the rates that came with them, or else at today's: `useGlobalEthToCurrencyFormatter` takes these. */
export const useConvertAndFormatEthPrice = () => {
  const format = useGlobalEthToCurrencyFormatter();
  return (amount: number | undefined, currency?: Currencies, rates?: PriceInfo | null) =>
    format(amount, currency, undefined, undefined, rates ?? undefined);
};
