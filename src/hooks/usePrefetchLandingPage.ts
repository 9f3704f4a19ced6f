import { useEffect } from 'react';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import { prefetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/**
 * Prefetches the landing page's data while the app is still loading, if a calendar was stored during the last run. Must
 * run before the other requests at startup, because a device sends only a few at a time.
 */
export const usePrefetchLandingPage = (isAppLoading: boolean) => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasCalendar = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const shouldPrefetch = isAppLoading && isConnected && hasCalendar;
  useEffect(() => {
    if (shouldPrefetch) dispatch(prefetchLandingPage());
  }, [dispatch, shouldPrefetch]);
};
