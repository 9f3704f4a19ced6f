import { useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { getTimeZoneId } from '@/utils/dates';

/**
 * Makes the native JavaScript engine pick up a changed time zone. The engine keeps the old one until it handles a date
 * far from all cached dates. It also keeps the old daylight saving periods until more than 32 such dates have replaced
 * them.
 */
const refreshTimeZone = () => {
  for (let day = 0; day < 2400; day += 40) new Date(2030, 0, day).getTimezoneOffset();
};

const subscribeToTimeZone = (onChange: () => void) =>
  onAppStateChange(() => {
    refreshTimeZone();
    setTimeout(onChange); // notifies after open pages have handled the return to the app
  });

/** Returns the device's time zone. If it has changed, re-renders when the user returns to the app. */
export const useTimeZone = () => useSyncExternalStore(subscribeToTimeZone, getTimeZoneId);
