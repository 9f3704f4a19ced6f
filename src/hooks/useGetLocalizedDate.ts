import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getLocalizedDate } from '@/utils/dates';

/** Returns a formatter for dates in the user's language. */
export const useGetLocalizedDate = () => {
  const locale = useAppSelector(selectDateLocaleKey);
  return getLocalizedDate(locale);
};
