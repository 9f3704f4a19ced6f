import { useSyncExternalStore } from 'react';
import { writeCountdown } from '@/utils/countdown';
import { capitalize } from '@/utils/texts';
import { eachSecond } from './eachSecond';
import { useTranslate } from './useTranslate';

/** The time until `endingDate`, which is an ISO text: "51:04:05", then "Ended". */
export const useCountdownShort = (endingDate: string): string => {
  const translate = useTranslate();
  const left = useSyncExternalStore(eachSecond, () => {
    const milliseconds = Date.parse(endingDate) - Date.now();
    return milliseconds > 0 ? writeCountdown(milliseconds) : '';
  });
  return left || capitalize(translate('time.ended'));
};
