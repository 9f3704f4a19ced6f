import { useSyncExternalStore } from 'react';
import { subscribeEverySecond } from './subscribeEverySecond';

const getToday = () => new Date().setHours(0, 0, 0, 0);

/** Returns the start of the current day, in milliseconds. Re-renders only at midnight. */
export const useToday = (): number => useSyncExternalStore(subscribeEverySecond, getToday);
