import { isToday } from 'date-fns/isToday';
import { useSyncExternalStore } from 'react';
import { subscribeToClock } from './subscribeToClock';

const subscribeToNothing = () => () => {};

/** Whether a date is today. Re-renders only at midnight. */
export const useIsToday = (date?: string): boolean =>
  useSyncExternalStore(date ? subscribeToClock : subscribeToNothing, () => !!date && isToday(date));
