import { useEffect, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useFresh } from '@/hooks/useFresh';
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

/** How long the spinner stays after a refresh. */
const SPINNER_DURATION = 2000;

/** Keeps the landing page fresh while the manager looks at it. Gives what to do when he pulls it down. */
export const useLandingPageRefresh = () => {
  const dispatch = useAppDispatch();
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const isUpToDate = useAppSelector(selectLandingPageTilesUpToDate);
  const isCompleted = useAppSelector(selectLandingPageQueryCompleted);
  /** The gameweeks whose pages have been asked for, whether they came or not: the one left can be answered last. */
  const [checkedIds, setCheckedIds] = useState<readonly (string | undefined)[]>([]);

  useFresh(
    async () => {
      const end = await dispatch(updateLandingPage());
      setCheckedIds((ids) => (ids.includes(gameweek?.id) ? ids : [...ids, gameweek?.id]));
      return end;
    },
    // What could not be had, such as in a tunnel, comes soon after the network.
    ONE_MINUTE_AS_MS,
    { reason: `${gameweek?.id} ${isUpToDate}` },
  );

  useEffect(() => {
    if (!isCompleted) return;
    const timer = setTimeout(() => {
      dispatch(setIsRefreshing(false));
      dispatch(setLandingPageQueryCompleted(false));
    }, SPINNER_DURATION);
    return () => clearTimeout(timer);
  }, [dispatch, isCompleted]);

  const pull = () => {
    if (!gameweek) return void dispatch(updateLandingPage());
    if (!isUpToDate) return;
    dispatch(setRefreshTimestamp(new Date().toISOString()));
    dispatch(setIsRefreshing(true));
    dispatch(setLandingPageTilesUpToDate(false));
  };
  return { pull, isChecked: !!gameweek && checkedIds.includes(gameweek.id) };
};
