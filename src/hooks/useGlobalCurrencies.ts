import { selectMainCurrency, selectSecondaryCurrency } from '@/store/user/selectors';
import { useAppSelector } from '@/store/store';

/** The manager's main currency and his second one, if he has chosen one. */
export const useGlobalCurrencies = () =>
  [useAppSelector(selectMainCurrency), useAppSelector(selectSecondaryCurrency)] as const;
