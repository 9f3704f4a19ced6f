import type { Currencies } from '@/constants/currencies';
import { useAppSelector } from '@/store/store';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getEthPrice } from '@/utils/prices';

/** The way back, for requests: the ETH amount of a price that the manager has typed. */
export const useGetEthPrice = () => {
  const priceInfo = useAppSelector(selectPriceInfo);
  return (currency: Currencies, typed: string) => getEthPrice(currency, typed, priceInfo);
};
