import { useEffect } from 'react';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import { prefetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/**
 * Prefetches the landing page's data while the app can't render yet, if the last run stored a calendar. Must run before
 * the other requests at startup, because a device sends only a few at a time.
 */
export const usePrefetchLandingPage = (isWaiting: boolean) => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasCalendar = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const shouldPrefetch = isWaiting && isConnected && hasCalendar;
  useEffect(() => {
    if (shouldPrefetch) dispatch(prefetchLandingPage());
  }, [dispatch, shouldPrefetch]);
};
