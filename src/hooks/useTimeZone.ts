import { useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { getTimeZone } from '@/utils/dates';

/**
 * Phones' JavaScript keeps the time zone in which it began until it is asked about a day far from all that it remembers,
 * and forgets where summer time held only when more than 32 such days have taken its place.
 */
const lookAtClock = () => {
  for (let day = 0; day < 2400; day += 40) new Date(2030, 0, day).getTimezoneOffset();
};

const follow = (changed: () => void) =>
  onAppStateChange(() => {
    lookAtClock();
    setTimeout(changed); // the open pages first choose what they show to whoever comes back
  });

/** Changes for whoever comes back to the app in another time zone. */
export const useTimeZone = () => useSyncExternalStore(follow, getTimeZone);
