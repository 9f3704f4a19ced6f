import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { useFormatPrice } from './useFormatPrice';

/**
 * Returns a formatter for amounts in the main currency. 0 means that there is no price. For a single amount, use
 * `useMainCurrencyPrice`.
 */
export const useFormatMainCurrencyPrice = () => {
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  return (amount: number | null | undefined, maxDigits?: number, minDigits?: number) =>
    formatPrice(amount || -1, currency, maxDigits, minDigits);
};
