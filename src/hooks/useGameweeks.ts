import { useEffect, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks } from '@/store/gameweeks/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useIsAppActive } from './useIsAppActive';

/**
 * Asks for the calendar once a run, as soon as a manager is signed in. Then looks every ten minutes, while he looks at
 * the app, whether players have a new next game.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isActive = useIsAppActive();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const [isCheckDue, setIsCheckDue] = useState(true);
  const [isCalendarRequested, setIsCalendarRequested] = useState(false);

  useEffect(() => {
    const timer = setInterval(() => setIsCheckDue(true), 10 * ONE_MINUTE_AS_MS);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    if (!isCheckDue || !isActive || !isConnected || !hasNext) return;
    setIsCheckDue(false);
    void dispatch(checkNextGameweekGames());
  }, [dispatch, hasNext, isActive, isCheckDue, isConnected]);

  useEffect(() => {
    if (isCalendarRequested || !isConnected) return;
    setIsCalendarRequested(true);
    dispatch(getAllGameweeks());
  }, [dispatch, isCalendarRequested, isConnected]);
};
