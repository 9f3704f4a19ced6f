import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getTimeLeft, type DateLike } from '@/utils/dates';
import { eachSecond } from './eachSecond';
import { useHasEnded } from './useCountdown';
import { useMinute } from './useMinute';
import { useTranslate } from './useTranslate';
import { useWrite } from './useWrite';

/** "5 hours left" until the end of an auction or offer, then "Ended". */
export const useTimeLeft = (end: DateLike): string => {
  'use no memo';
  useMinute();
  const translate = useTranslate();
  const write = useWrite();
  const isOver = useHasEnded(end);
  const { time, count, isInDays } = getTimeLeft(useAppSelector(selectDateLocaleKey), end);
  if (isOver) return write('time.ended');
  return time && translate(isInDays ? 'utils.daysLeft' : 'utils.hoursLeft', { time, count });
};

/** The same while one looks on; nothing once the time is over. */
export const useRunningTimeLeft = (end: DateLike): string => {
  const locale = useAppSelector(selectDateLocaleKey);
  const isOver = useHasEnded(end);
  useSyncExternalStore(eachSecond, () => getTimeLeft(locale, end).time);
  const timeLeft = useTimeLeft(end);
  return isOver ? '' : timeLeft;
};
