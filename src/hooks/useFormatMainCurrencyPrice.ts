import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { useFormatPrice } from './useFormatPrice';

/** Amounts that are in the main currency already; 0 is no price. For a single one: `useMainCurrencyPrice`. */
export const useFormatMainCurrencyPrice = () => {
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  return (amount: number | null | undefined, maxDigits?: number, minDigits?: number) =>
    formatPrice(amount || -1, currency, maxDigits, minDigits);
};
