import { Currencies } from '@/constants/currencies';
import { useFormatPrice } from './useFormatPrice';

/** Returns a formatter for amounts that are shown in ETH. To convert them, use `useGlobalEthToCurrencyFormatter`. */
export const useFormatEthPrice = () => {
  const formatPrice = useFormatPrice();
  return (amount: number | undefined) => formatPrice(amount, Currencies.eth);
};
