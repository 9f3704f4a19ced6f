import { isToday } from 'date-fns/isToday';
import { useSyncExternalStore } from 'react';
import { eachSecond } from './eachSecond';

const never = () => () => {};

/** Whether a moment is of today. At midnight whoever asks is drawn anew, and at no other time. */
export const useIsToday = (moment?: string): boolean =>
  useSyncExternalStore(moment ? eachSecond : never, () => !!moment && isToday(moment));
