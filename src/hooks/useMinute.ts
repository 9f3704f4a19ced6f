import { useSyncExternalStore } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { eachSecond } from './eachSecond';

const getMinute = () => Math.floor(Date.now() / ONE_MINUTE_AS_MS) * ONE_MINUTE_AS_MS;

/** When the current minute began. Whoever asks for it is drawn anew with the next one. */
export const useMinute = (): number => useSyncExternalStore(eachSecond, getMinute);
