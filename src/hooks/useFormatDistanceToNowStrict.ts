import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getStrictDistanceToNowFormatter } from '@/utils/dates';
import { useCurrentMinute } from './useCurrentMinute';

/**
 * Returns a formatter for the time between a date and now, such as "5 hours ago". Each render returns a new function,
 * so that no outdated text stays memoized.
 */
export const useFormatDistanceToNowStrict = () => {
  'use no memo';
  useCurrentMinute();
  return getStrictDistanceToNowFormatter(useAppSelector(selectDateLocaleKey));
};
