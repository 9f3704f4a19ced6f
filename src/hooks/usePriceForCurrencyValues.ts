import { type CurrencyValues } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getPriceForCurrencyValues } from '@/utils/priceRecords';

/** Returns a price's amount in the main currency, or 0 if there is none. Format it with `useMainCurrencyPrice`. */
export const usePriceForCurrencyValues = (values?: CurrencyValues | null) =>
  getPriceForCurrencyValues(useAppSelector(selectMainCurrency), values);
