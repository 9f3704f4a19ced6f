import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getLocalizedDate } from '@/utils/dates';

/** Writes dates in the manager's language. */
export const useGetLocalizedDate = () => {
  const locale = useAppSelector(selectDateLocaleKey);
  return getLocalizedDate(locale);
};
