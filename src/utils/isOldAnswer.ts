import { ONE_HOUR_AS_MS } from '@/constants/time';

/**
 * What was asked for once is asked for again at this age. Phones keep apps in memory for days: by then prices have moved,
 * and games are over that were to come.
 */
export const OLD_ANSWER_AGE = 3 * ONE_HOUR_AS_MS;

/** `time` is when it came. A time in the future, left by a clock that was wrong, is as good as none. */
export const isOldAnswer = (time?: string | number): boolean => {
  const age = Date.now() - new Date(time ?? NaN).getTime();
  return !(age >= 0 && age < OLD_ANSWER_AGE);
};
