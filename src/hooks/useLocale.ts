import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

/** The manager's language. */
export const useLocale = () => useAppSelector(selectLocale);
