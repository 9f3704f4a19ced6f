import { ONE_HOUR_AS_MS } from '@/constants/time';

/**
 * Age in milliseconds at which cached data counts as stale. Devices keep apps in memory for days, so prices may have
 * changed and games may have been played in the meantime.
 */
export const STALE_AFTER_MS = 3 * ONE_HOUR_AS_MS;

/**
 * Whether `time` is at least `STALE_AFTER_MS` ago. A missing time is stale, and so is a time in the future, which is
 * caused by a wrong clock.
 */
export const isStale = (time?: string | number): boolean => {
  const ageMs = Date.now() - new Date(time ?? NaN).getTime();
  return !(ageMs >= 0 && ageMs < STALE_AFTER_MS);
};
