import { type CurrencyValues } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForCurrencyValues } from '@/utils/priceRecords';

/** The amount in the main currency; 0 for no price. */
export const usePriceForCurrencyValues = (values?: CurrencyValues | null) =>
  getPriceForCurrencyValues(useAppSelector(selectMainCurrency), values);
