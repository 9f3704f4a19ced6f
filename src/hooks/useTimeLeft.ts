import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getTimeLeft, type DateLike } from '@/utils/dates';
import { useTranslate } from './useTranslate';

/** "5 hours left" until the end of an auction or offer, as of when the component is drawn. */
export const useTimeLeft = (end: DateLike): string => {
  const translate = useTranslate();
  const { time, count, isInDays } = getTimeLeft(useAppSelector(selectDateLocaleKey), end);
  return time && translate(isInDays ? 'utils.daysLeft' : 'utils.hoursLeft', { time, count });
};
