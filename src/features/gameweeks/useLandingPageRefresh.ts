import { useEffect, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { updateLandingPage } from '@/store/gameweeks/landingPageRefresh';
import {
  selectLandingPageQueryCompleted,
  selectLandingPageTilesUpToDate,
} from '@/store/gameweeks/landingPageSelectors';
import {
  setIsRefreshing,
  setLandingPageQueryCompleted,
  setLandingPageTilesUpToDate,
} from '@/store/gameweeks/landingPageUISlice';
import { setRefreshTimestamp } from '@/store/gameweeks/landingPageUISlice';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** How long the spinner stays visible after a refresh. */
const SPINNER_DURATION_MS = 2000;

/** Keeps the landing page up to date while it is visible. Call `onPullToRefresh` when the user pulls to refresh. */
export const useLandingPageRefresh = () => {
  const dispatch = useAppDispatch();
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const isUpToDate = useAppSelector(selectLandingPageTilesUpToDate);
  const isRefreshCompleted = useAppSelector(selectLandingPageQueryCompleted);
  /**
   * Ids of the gameweeks whose landing page has been fetched, successfully or not. With only the latest id, a late
   * response for a previous gameweek would replace the current one.
   */
  const [fetchedGameweekIds, setFetchedGameweekIds] = useState<readonly (string | undefined)[]>([]);

  useAutoRefresh(
    async () => {
      const result = await dispatch(updateLandingPage());
      setFetchedGameweekIds((ids) => (ids.includes(gameweek?.id) ? ids : [...ids, gameweek?.id]));
      return result;
    },
    // The interval is short so that data that failed to load, for example in a tunnel, is refetched soon after the
    // connection returns.
    ONE_MINUTE_AS_MS,
    { reason: `${gameweek?.id} ${isUpToDate}` },
  );

  useEffect(() => {
    if (!isRefreshCompleted) return;
    const timer = setTimeout(() => {
      dispatch(setIsRefreshing(false));
      dispatch(setLandingPageQueryCompleted(false));
    }, SPINNER_DURATION_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isRefreshCompleted]);

  const onPullToRefresh = () => {
    if (!gameweek) return void dispatch(updateLandingPage());
    if (!isUpToDate) return;
    dispatch(setRefreshTimestamp(new Date().toISOString()));
    dispatch(setIsRefreshing(true));
    dispatch(setLandingPageTilesUpToDate(false));
  };
  return { onPullToRefresh, hasFetched: !!gameweek && fetchedGameweekIds.includes(gameweek.id) };
};
