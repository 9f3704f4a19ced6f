import { useSyncExternalStore } from 'react';
import { formatCountdown } from '@/utils/countdown';
import { capitalize } from '@/utils/texts';
import { subscribeEverySecond } from './subscribeEverySecond';
import { useTranslate } from './useTranslate';

/** Returns the time left until `endingDate`, an ISO date: "51:04:05", then "Ended". */
export const useCountdownShort = (endingDate: string): string => {
  const translate = useTranslate();
  const timeLeft = useSyncExternalStore(subscribeEverySecond, () => {
    const milliseconds = Date.parse(endingDate) - Date.now();
    return milliseconds > 0 ? formatCountdown(milliseconds) : '';
  });
  return timeLeft || capitalize(translate('time.ended'));
};
