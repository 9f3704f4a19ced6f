import type { Currencies } from '@/constants/currencies';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { convertAndFormatPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/**
 * Returns a formatter that converts amounts from any currency to the main one. For ETH amounts, use
 * `useGlobalEthToCurrencyFormatter`.
 */
export const useConvertAndFormatPrice = () => {
  const locale = useLocale();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  return (amount: number | undefined, currency: Currencies) =>
    convertAndFormatPrice(amount, mainCurrency, currency, priceInfo, locale);
};
