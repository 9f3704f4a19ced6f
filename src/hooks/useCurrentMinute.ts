import { useSyncExternalStore } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { subscribeToClock } from './subscribeToClock';

const getStartOfMinute = () => Math.floor(Date.now() / ONE_MINUTE_AS_MS) * ONE_MINUTE_AS_MS;

/** Returns the start of the current minute, in milliseconds. Re-renders once a minute. */
export const useCurrentMinute = (): number => useSyncExternalStore(subscribeToClock, getStartOfMinute);
