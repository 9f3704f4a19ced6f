import type { Currencies } from '@/constants/currencies';
import type { EthExchangeRates } from '@/records/prices';
import { useGlobalEthToCurrencyFormatter } from './useGlobalEthToCurrencyFormatter';

/**
 * Returns a formatter that converts ETH amounts to the main currency or a given one. Uses the current exchange rates
 * unless others are passed in.
 */
export const useConvertAndFormatEthPrice = () => {
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  return (amount: number | undefined, currency?: Currencies, exchangeRates?: EthExchangeRates | null) =>
    formatEthPrice(amount, currency, undefined, undefined, exchangeRates ?? undefined);
};
