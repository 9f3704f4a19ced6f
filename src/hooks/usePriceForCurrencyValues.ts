import { type CurrencyValues } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForCurrencyValues } from '@/utils/priceRecords';

/** The number in the main currency, of a price that came in each; 0 for none. `useMainCurrencyPrice` writes it. */
export const usePriceForCurrencyValues = (values?: CurrencyValues | null) =>
  getPriceForCurrencyValues(useAppSelector(selectMainCurrency), values);
