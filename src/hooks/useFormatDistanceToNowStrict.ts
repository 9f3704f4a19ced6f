import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getDistanceToNowStrict } from '@/utils/dates';
import { useMinute } from './useMinute';

/**
 * Writes how far a date is from now: "5 hours ago". The function is a new one each time, so that nothing keeps an old
 * text.
 */
export const useFormatDistanceToNowStrict = () => {
  'use no memo';
  useMinute();
  return getDistanceToNowStrict(useAppSelector(selectDateLocaleKey));
};
