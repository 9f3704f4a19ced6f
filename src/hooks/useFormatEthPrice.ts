import { Currencies } from '@/constants/currencies';
import { useFormatPrice } from './useFormatPrice';

/** Returns a formatter for ETH amounts. To convert them to another currency, use `useGlobalEthToCurrencyFormatter`. */
export const useFormatEthPrice = () => {
  const formatPrice = useFormatPrice();
  return (amount: number | undefined) => formatPrice(amount, Currencies.eth);
};
