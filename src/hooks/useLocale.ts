import { selectLocale } from '@/store/user/selectors';
import { useAppSelector } from '@/store/store';

/** The manager's language. */
export const useLocale = () => useAppSelector(selectLocale);
