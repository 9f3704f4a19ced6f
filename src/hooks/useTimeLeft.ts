import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getTimeLeft, type DateLike } from '@/utils/dates';
import { eachSecond } from './eachSecond';
import { useHasEnded } from './useCountdown';
import { useTranslate } from './useTranslate';
import { useWrite } from './useWrite';

/** "5 hours left" until the end of an auction or offer, then "Ended". */
export const useTimeLeft = (end: DateLike): string => {
  'use no memo';
  const translate = useTranslate();
  const write = useWrite();
  const locale = useAppSelector(selectDateLocaleKey);
  useSyncExternalStore(eachSecond, () => getTimeLeft(locale, end).time); // the last minute passes in seconds
  const isOver = useHasEnded(end);
  const { time, count, isInDays } = getTimeLeft(locale, end);
  if (isOver) return write('time.ended');
  return time && translate(isInDays ? 'utils.daysLeft' : 'utils.hoursLeft', { time, count });
};
