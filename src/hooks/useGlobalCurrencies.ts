import { useAppSelector } from '@/store/store';
import { selectMainCurrency, selectSecondaryCurrency } from '@/store/user/selectors';

/** Returns the user's main currency and their secondary one, if selected. */
export const useGlobalCurrencies = () =>
  [useAppSelector(selectMainCurrency), useAppSelector(selectSecondaryCurrency)] as const;
