import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LANDING_PAGE_AUTO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useIsAppActive } from '@/hooks/useIsAppActive';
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
  const isFocused = useIsFocused();
  const isActive = useIsAppActive();
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const isUpToDate = useAppSelector(selectLandingPageTilesUpToDate);
  const isCompleted = useAppSelector(selectLandingPageQueryCompleted);
  /** The gameweek whose page has been asked for, whether it came or not. */
  const [checkedId, setCheckedId] = useState<string>();

  // Each of these is a reason to check: the cool-downs then decide.
  useEffect(() => {
    if (!isFocused || !isActive) return;
    void dispatch(updateLandingPage()).then(() => setCheckedId(gameweek?.id));
  }, [dispatch, gameweek, isActive, isFocused, isUpToDate]);

  useEffect(() => {
    const timer = setInterval(() => dispatch(setLandingPageTilesUpToDate(false)), LANDING_PAGE_AUTO_REFRESH_COOLDOWN);
    return () => clearInterval(timer);
  }, [dispatch]);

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
  return { pull, isChecked: !!gameweek && checkedId === gameweek.id };
};
