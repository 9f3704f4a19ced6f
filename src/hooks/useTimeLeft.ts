import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getTimeLeft, type DateLike } from '@/utils/dates';
import { subscribeToClock } from './subscribeToClock';
import { useHasEnded } from './useCountdown';
import { useT } from './useT';
import { useTranslate } from './useTranslate';

/** Returns the time left until an auction or offer ends, such as "5 hours left", or "Ended" afterwards. */
export const useTimeLeft = (end: DateLike): string => {
  'use no memo';
  const translate = useTranslate();
  const t = useT();
  const locale = useAppSelector(selectDateLocaleKey);
  // Re-renders only when the text changes.
  useSyncExternalStore(subscribeToClock, () => getTimeLeft(locale, end).time);
  const hasEnded = useHasEnded(end);
  const { time, count, isInDays } = getTimeLeft(locale, end);
  if (hasEnded) return t('time.ended');
  return time && translate(isInDays ? 'utils.daysLeft' : 'utils.hoursLeft', { time, count });
};
