import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { isFailure } from '@/store/isFailure';
import { STALE_AFTER_MS } from '@/utils/isStale';
import { useIsAppActive } from './useIsAppActive';

/** Whether no other screen covers this one. Always `true` outside of screens. */
const useIsOnTop = () => {
  const navigation = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unsubscribers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => unsubscribers.forEach((result) => result?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/**
 * Milliseconds before the first retry, doubled after each further failure. Gameweek data has a cooldown, so an earlier
 * retry wouldn't send a request.
 */
const FIRST_RETRY_DELAY_MS = GW_CENTER_PULL_TO_REFRESH_COOLDOWN + 3000;

/**
 * After a fetch, timers are ignored for this many milliseconds. When a device wakes up, it first reports the return to
 * the app and then runs overdue timers, which would fetch the data again.
 */
const WAKE_WINDOW_MS = 500;

/** Returns or resolves to a value that `isFailure` can check, or `undefined` if nothing was requested. */
type FetchData = () => unknown;

interface Options {
  /** Set to `false` to pause fetching, for example before sign-in. */
  enabled?: boolean;
  /** Whether the data has just been fetched, so that the next fetch can wait for one interval. */
  isFetched?: boolean;
  /**
   * For a `fetchData` that checks the age of the data itself. If set, `fetchData` runs on every return and whenever
   * this value changes.
   */
  reason?: string | boolean;
}

/**
 * Keeps a screen's data up to date. Fetches it when the screen becomes visible and after each interval. While the
 * screen is covered or the app is in the background, nothing is fetched. Outdated data is then fetched once on return.
 * Failed requests are retried sooner than after a full interval, because a device that wakes up needs a moment to
 * reconnect to the network.
 */
export const useAutoRefresh = (
  fetchData: FetchData,
  intervalMs: number,
  { enabled = true, isFetched = false, reason }: Options = {},
) => {
  const isActive = useIsAppActive();
  const isVisible = useIsOnTop() && isActive && enabled;
  const isDue = useRef(!isFetched);
  const fetchedAt = useRef(Infinity);
  useEffect(() => void (fetchedAt.current = Date.now()), []);
  const [failureCount, setFailureCount] = useState(0);
  const delayMs = failureCount ? Math.min(intervalMs, FIRST_RETRY_DELAY_MS * 2 ** (failureCount - 1)) : intervalMs;

  const refresh = useEffectEvent(async () => {
    // Compares times instead of relying on timers, because these pause while a device sleeps. `Math.abs` handles a
    // `fetchedAt` in the future, which means that the device's clock has been corrected since.
    const isOutdated = Math.abs(Date.now() - fetchedAt.current) >= delayMs;
    const isRefreshDue = isDue.current || isOutdated;
    if (!isVisible || (!isRefreshDue && reason === undefined)) return;
    isDue.current = false;
    fetchedAt.current = Date.now();
    const result = await fetchData();
    if (result !== undefined) setFailureCount((count) => (isFailure(result) ? count + Number(isRefreshDue) || 1 : 0));
  });
  useEffect(() => void refresh(), [isVisible, reason]);

  useEffect(() => {
    const timer = setInterval(() => {
      if (Math.abs(Date.now() - fetchedAt.current) < WAKE_WINDOW_MS) return;
      isDue.current = true;
      void refresh();
    }, delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
};

/** Refetches a page's data after some hours. For data that is otherwise only loaded when the page opens. */
export const useRefreshWhenStale = (fetchData: FetchData, enabled = true) =>
  useAutoRefresh(fetchData, STALE_AFTER_MS, { enabled, isFetched: true });

/**
 * Runs `onReturn` when the user comes back to a page after some hours, for example to select today's games again. A
 * shorter absence doesn't change what the user was reading.
 */
export const useOnReturn = (onReturn: () => unknown) => {
  const isActive = useIsAppActive();
  const isVisible = useIsOnTop() && isActive;
  const leftAt = useRef(Infinity);
  const handleReturn = useEffectEvent(() => {
    if (Date.now() - leftAt.current >= STALE_AFTER_MS) onReturn();
  });
  useEffect(() => {
    if (!isVisible) return undefined;
    handleReturn();
    return () => void (leftAt.current = Date.now());
  }, [isVisible]);
};

/** Time at which the user left the app, in milliseconds. 0 once a page has handled the return. */
let appLeftAt = 0;

/**
 * Runs `onReturn` with the time at which the user left the app, however short the absence was. Returning from another
 * page doesn't count. If several pages were open, only the first one that becomes visible runs it, because the user
 * continues there.
 */
export const useOnAppReturn = (onReturn: (leftAt: number) => unknown, enabled = true) => {
  const isActive = useIsAppActive();
  const isVisible = useIsOnTop() && isActive;
  const wasLeft = useRef(false);
  const handleReturn = useEffectEvent(() => {
    if (enabled && wasLeft.current && appLeftAt) {
      onReturn(appLeftAt);
      appLeftAt = 0;
    }
    wasLeft.current = false;
  });
  // Covered pages are frozen on native. Without this listener they wouldn't notice that the user was away.
  useEffect(
    () =>
      onAppStateChange(() => {
        if (isAppActive()) return;
        wasLeft.current = true;
        appLeftAt = Date.now();
      }),
    [],
  );
  useEffect(() => {
    if (isVisible) handleReturn();
  }, [isVisible]);
};
