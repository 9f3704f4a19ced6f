import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { getSessionId } from '@/api/session';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { isFailure } from '@/store/isFailure';
import { STALE_AFTER_MS } from '@/utils/isStale';
import { useIsAppActive } from './useIsAppActive';

/** Whether the screen is focused. Always `true` outside of screens. */
const useIsScreenFocused = () => {
  const navigation = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unsubscribers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => unsubscribers.forEach((result) => result?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/**
 * Delay before the first retry, which doubles after each further failure. Gameweek data has a cooldown, so an earlier
 * retry wouldn't send a request.
 */
const FIRST_RETRY_DELAY_MS = GW_CENTER_PULL_TO_REFRESH_COOLDOWN + 3000;

/**
 * How long timers are ignored after a fetch. When a device wakes up, it first reports the return to the app and then
 * runs overdue timers, which would fetch the data again.
 */
const TIMER_PAUSE_AFTER_FETCH_MS = 500;

/**
 * Fetches the data. Returns or resolves to a value that `isFailure` can check, or `undefined` if nothing was requested.
 */
type FetchData = () => unknown;

interface AutoRefreshOptions {
  /** Set to `false` to pause fetching, for example before sign-in. */
  enabled?: boolean;
  /** Whether the data has just been fetched, so that the next fetch can wait for one interval. */
  isFetched?: boolean;
  /**
   * If set, `fetchData` runs on every return and whenever this value changes. Meant for functions that check the age of
   * the data themselves.
   */
  reason?: string | boolean;
}

/**
 * Keeps data up to date. Fetches it when the screen opens and after each interval. Nothing is fetched while the user is
 * on another screen or the app is in the background. Outdated data is then fetched once on return. Failed requests are
 * retried sooner than after a full interval, because a device that wakes up needs a moment to reconnect to the network.
 */
export const useAutoRefresh = (
  fetchData: FetchData,
  intervalMs: number,
  { enabled = true, isFetched = false, reason }: AutoRefreshOptions = {},
) => {
  const isActive = useIsAppActive();
  const isVisible = useIsScreenFocused() && isActive && enabled;
  const isDue = useRef(!isFetched);
  const fetchedAt = useRef(Infinity);
  useEffect(() => void (fetchedAt.current = Date.now()), []);
  const lastSessionId = useRef(getSessionId());
  const [failureCount, setFailureCount] = useState(0);
  const delayMs = failureCount ? Math.min(intervalMs, FIRST_RETRY_DELAY_MS * 2 ** (failureCount - 1)) : intervalMs;

  const refresh = useEffectEvent(async () => {
    // Compares times instead of relying on timers, because these pause while a device sleeps. `Math.abs` handles a
    // `fetchedAt` in the future, which means that the device's clock has been corrected since.
    const isOutdated = Math.abs(Date.now() - fetchedAt.current) >= delayMs;
    // The response to a request of the previous user was ignored if they signed out before it arrived.
    const hasUserChanged = lastSessionId.current !== getSessionId();
    const isRefreshDue = isDue.current || isOutdated || hasUserChanged;
    if (!isVisible || (!isRefreshDue && reason === undefined)) return;
    isDue.current = false;
    fetchedAt.current = Date.now();
    lastSessionId.current = getSessionId();
    const result = await fetchData();
    // If the fetch only ran because of `reason`, its failure doesn't lengthen the retry delay.
    if (result !== undefined) setFailureCount((count) => (isFailure(result) ? count + Number(isRefreshDue) || 1 : 0));
  });
  useEffect(() => void refresh(), [isVisible, reason]);

  useEffect(() => {
    const timer = setInterval(() => {
      if (Math.abs(Date.now() - fetchedAt.current) < TIMER_PAUSE_AFTER_FETCH_MS) return;
      isDue.current = true;
      void refresh();
    }, delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
};

/** Refetches a page's data when it is some hours old. For data that is normally only fetched when the page opens. */
export const useRefreshWhenStale = (fetchData: FetchData, enabled = true) =>
  useAutoRefresh(fetchData, STALE_AFTER_MS, { enabled, isFetched: true });

/**
 * Runs `onReturn` when the user comes back to a page after some hours, for example to select today's games again. After
 * a shorter absence, the page stays as the user left it.
 */
export const useOnReturn = (onReturn: () => unknown) => {
  const isActive = useIsAppActive();
  const isVisible = useIsScreenFocused() && isActive;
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
 * Runs `onReturn` when the user comes back to the app, however short the absence was, and passes it the time at which
 * they left. Returning from another page doesn't count. If several pages were open, `onReturn` only runs for the first
 * one that becomes visible, because the user continues there.
 */
export const useOnAppReturn = (onReturn: (leftAt: number) => unknown, enabled = true) => {
  const isActive = useIsAppActive();
  const isVisible = useIsScreenFocused() && isActive;
  const hasLeftApp = useRef(false);
  const handleReturn = useEffectEvent(() => {
    if (enabled && hasLeftApp.current && appLeftAt) {
      onReturn(appLeftAt);
      appLeftAt = 0;
    }
    hasLeftApp.current = false;
  });
  // Covered pages are frozen on native. Without this listener they wouldn't notice that the user was away.
  useEffect(
    () =>
      onAppStateChange(() => {
        if (isAppActive()) return;
        hasLeftApp.current = true;
        appLeftAt = Date.now();
      }),
    [],
  );
  useEffect(() => {
    if (isVisible) handleReturn();
  }, [isVisible]);
};
