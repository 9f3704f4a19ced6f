import { useMemo } from 'react';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { useAppSelector } from '@/store/store';
import { getLocalizedDate } from '@/utils/dates';

/** Writes dates in the manager's language. */
export const useGetLocalizedDate = () => {
  const locale = useAppSelector(selectDateLocaleKey);
  return useMemo(() => getLocalizedDate(locale), [locale]);
};
