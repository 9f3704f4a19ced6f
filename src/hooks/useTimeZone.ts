import { useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/platform/appState';

let day = 0;
/** Phones' JavaScript keeps the time zone in which it began, until it is asked about a day far from all that it remembers. */
const lookAtClock = () => {
  day = (day + 40) % 2400;
  new Date(2030, 0, day).getTimezoneOffset();
};

const follow = (changed: () => void) =>
  onAppStateChange(() => {
    lookAtClock();
    changed();
  });

/** How far the manager's clock lies behind Greenwich, in minutes and on one same day: summer time doesn't change it. */
const getOffset = () => new Date(2030, 0).getTimezoneOffset();

/** Changes for whoever comes back to the app in another time zone. */
export const useTimeZone = () => useSyncExternalStore(follow, getOffset);
