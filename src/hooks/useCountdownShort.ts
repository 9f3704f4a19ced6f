import { useSyncExternalStore } from 'react';
import { writeCountdown } from '@/utils/countdown';
import { capitalize } from '@/utils/texts';
import { useTranslate } from './useTranslate';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer for all: the labels of a list change together. */
export const eachSecond = (listener: () => void) => {
  listeners.add(listener);
  timer ??= setInterval(() => listeners.forEach((tell) => tell()), 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearInterval(timer);
    timer = undefined;
  };
};

/** The time until `endingDate`, which is an ISO text: "51:04:05", then "Ended". */
export const useCountdownShort = (endingDate: string): string => {
  const translate = useTranslate();
  const left = useSyncExternalStore(eachSecond, () => {
    const milliseconds = Date.parse(endingDate) - Date.now();
    return milliseconds > 0 ? writeCountdown(milliseconds) : '';
  });
  return left || capitalize(translate('time.ended'));
};
