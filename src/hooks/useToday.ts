import { useSyncExternalStore } from 'react';
import { eachSecond } from './eachSecond';

const getToday = () => new Date().setHours(0, 0, 0, 0);

/** When the current day began. At midnight whoever asks is drawn anew, and at no other time. */
export const useToday = (): number => useSyncExternalStore(eachSecond, getToday);
