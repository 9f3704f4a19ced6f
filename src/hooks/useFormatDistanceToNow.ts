import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getDistanceToNow } from '@/utils/dates';
import { useMinute } from './useMinute';

/** As `useFormatDistanceToNowStrict`, in rounder words: "about 5 hours ago". */
export const useFormatDistanceToNow = () => {
  'use no memo';
  useMinute();
  return getDistanceToNow(useAppSelector(selectDateLocaleKey));
};
