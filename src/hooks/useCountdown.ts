import { useSyncExternalStore } from 'react';
import { hasEnded, type DateLike } from '@/utils/dates';
import { capitalize } from '@/utils/texts';
import { subscribeEverySecond } from './subscribeEverySecond';
import { useTranslate } from './useTranslate';

/** Returns the time left until `endingDate`, an ISO date: "2d 5h 3m", "0h 4m 9s" on the last day, then "Ended". */
export const useCountdown = (endingDate: string): string => {
  const translate = useTranslate();
  const timeLeft = useSyncExternalStore(subscribeEverySecond, () => {
    const milliseconds = Date.parse(endingDate) - Date.now();
    if (!(milliseconds > 0)) return '';
    const totalSeconds = Math.floor(milliseconds / 1000);
    const [days, hours, minutes] = [
      Math.floor(totalSeconds / 86_400),
      Math.floor(totalSeconds / 3600) % 24,
      Math.floor(totalSeconds / 60) % 60,
    ];
    return days
      ? `${days}${translate('time.dayShort')} ${hours}h ${minutes}m`
      : `${hours}h ${minutes}m ${totalSeconds % 60}s`;
  });
  return timeLeft || capitalize(translate('time.ended'));
};

export const useHasEnded = (end: DateLike): boolean => useSyncExternalStore(subscribeEverySecond, () => hasEnded(end));
