import { useSyncExternalStore } from 'react';
import { subscribeToClock } from './subscribeToClock';

const getStartOfToday = () => new Date().setHours(0, 0, 0, 0);

/** Returns the start of the current day, in milliseconds. Re-renders only at midnight. */
export const useToday = (): number => useSyncExternalStore(subscribeToClock, getStartOfToday);
