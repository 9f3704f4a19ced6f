import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getDistanceToNowFormatter } from '@/utils/dates';
import { useCurrentMinute } from './useCurrentMinute';

/** Returns a formatter for the approximate time between a date and now, such as "about 5 hours ago". */
export const useFormatDistanceToNow = () => {
  'use no memo';
  useCurrentMinute();
  return getDistanceToNowFormatter(useAppSelector(selectDateLocaleKey));
};
