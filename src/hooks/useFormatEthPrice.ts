import { Currencies } from '@/constants/currencies';
import { useFormatPrice } from './useFormatPrice';

/** Amounts that stay in ETH, whatever the main currency. To convert them: `useGlobalEthToCurrencyFormatter`. */
export const useFormatEthPrice = () => {
  const formatPrice = useFormatPrice();
  return (amount: number | undefined) => formatPrice(amount, Currencies.eth);
};
