import { isToday } from 'date-fns/isToday';
import { useSyncExternalStore } from 'react';
import { subscribeEverySecond } from './subscribeEverySecond';

const subscribeToNothing = () => () => {};

/** Whether a date is today. Re-renders only at midnight. */
export const useIsToday = (date?: string): boolean =>
  useSyncExternalStore(date ? subscribeEverySecond : subscribeToNothing, () => !!date && isToday(date));
