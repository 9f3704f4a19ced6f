import { useAppSelector } from '@/store/store';
import { selectMainCurrency, selectSecondaryCurrency } from '@/store/user/selectors';

/** The manager's main currency and his second one, if he has chosen one. */
export const useGlobalCurrencies = () =>
  [useAppSelector(selectMainCurrency), useAppSelector(selectSecondaryCurrency)] as const;
