import { useSyncExternalStore } from 'react';
import { hasEnded, type DateLike } from '@/utils/dates';
import { capitalize } from '@/utils/texts';
import { eachSecond } from './eachSecond';
import { useTranslate } from './useTranslate';

/** The time until `endingDate`, which is an ISO text: "2d 5h 3m", on the last day "0h 4m 9s", then "Ended". */
export const useCountdown = (endingDate: string): string => {
  const translate = useTranslate();
  const left = useSyncExternalStore(eachSecond, () => {
    const milliseconds = Date.parse(endingDate) - Date.now();
    if (!(milliseconds > 0)) return '';
    const seconds = Math.floor(milliseconds / 1000);
    const [days, hours, minutes] = [
      Math.floor(seconds / 86_400),
      Math.floor(seconds / 3600) % 24,
      Math.floor(seconds / 60) % 60,
    ];
    return days
      ? `${days}${translate('time.dayShort')} ${hours}h ${minutes}m`
      : `${hours}h ${minutes}m ${seconds % 60}s`;
  });
  return left || capitalize(translate('time.ended'));
};

export const useHasEnded = (end: DateLike): boolean => useSyncExternalStore(eachSecond, () => hasEnded(end));
