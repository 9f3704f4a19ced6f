import { useSyncExternalStore } from 'react';
import { hasEnded, type DateLike } from '@/utils/dates';
import { capitalize } from '@/utils/texts';
import { subscribeToClock } from './subscribeToClock';
import { useTranslate } from './useTranslate';

/**
 * Returns the time left until `endingDate` (an ISO date), such as "2d 5h 3m" or, on the last day, "0h 4m 9s".
 * Afterwards, returns "Ended". `useCountdownShort` returns "51:04:05" instead, and `useTimeLeft` "2 days left".
 */
export const useCountdown = (endingDate: string): string => {
  const translate = useTranslate();
  const timeLeft = useSyncExternalStore(subscribeToClock, () => {
    const millisecondsLeft = Date.parse(endingDate) - Date.now();
    if (!(millisecondsLeft > 0)) return '';
    const totalSeconds = Math.floor(millisecondsLeft / 1000);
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

export const useHasEnded = (end: DateLike): boolean => useSyncExternalStore(subscribeToClock, () => hasEnded(end));
