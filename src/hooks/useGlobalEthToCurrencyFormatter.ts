import type { Currencies } from '@/constants/currencies';
import type { EthExchangeRates } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { convertAndFormatEthPrice } from '@/utils/formatPrice';
import { useLocale } from './useLocale';

/**
 * Returns a formatter that converts ETH amounts to the main currency or a given one. To convert amounts in other
 * currencies, use `useConvertAndFormatPrice`.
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
    exchangeRates: EthExchangeRates | null = priceInfo,
  ) => convertAndFormatEthPrice(amount, currency, exchangeRates, locale, maxDigits, minDigits);
};
