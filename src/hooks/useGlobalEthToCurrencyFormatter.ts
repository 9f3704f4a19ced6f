import type { Currencies } from '@/constants/currencies';
import type { PriceInfo } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { convertAndFormatEthPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/**
 * ETH amounts, as the server sends most, in the main currency or the one given. The usual choice.
 * Amounts of another currency: `useConvertAndFormatPrice`.
 */
export const useGlobalEthToCurrencyFormatter = () => {
  const locale = useLocale();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const priceInfo = useAppSelector(selectPriceInfo);
  return (
    amount: number | undefined,
    currency: Currencies = mainCurrency,
    maxDigits?: number,
    minDigits?: number,
    rates: PriceInfo | null = priceInfo,
  ) => convertAndFormatEthPrice(amount, currency, rates, locale, maxDigits, minDigits);
};
