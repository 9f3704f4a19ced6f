import { useSyncExternalStore } from 'react';
import { formatCountdown } from '@/utils/countdown';
import { capitalize } from '@/utils/texts';
import { subscribeToClock } from './subscribeToClock';
import { useTranslate } from './useTranslate';

/** Returns the time left until `endingDate` (an ISO date), such as "51:04:05". Afterwards, returns "Ended". */
export const useCountdownShort = (endingDate: string): string => {
  const translate = useTranslate();
  const timeLeft = useSyncExternalStore(subscribeToClock, () => {
    const millisecondsLeft = Date.parse(endingDate) - Date.now();
    return millisecondsLeft > 0 ? formatCountdown(millisecondsLeft) : '';
  });
  return timeLeft || capitalize(translate('time.ended'));
};
