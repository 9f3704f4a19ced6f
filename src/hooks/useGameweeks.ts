import { useEffect, useEffectEvent, useRef } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks } from '@/store/gameweeks/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useIsAppActive } from './useIsAppActive';

/**
 * Asks for the calendar once a run, as soon as a manager is signed in. While he looks at the app, it also makes sure
 * every ten minutes that players show their next game.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isActive = useIsAppActive();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const isCalendarRequested = useRef(false);
  const isCheckDue = useRef(true);

  useEffect(() => {
    if (!isConnected || isCalendarRequested.current) return;
    isCalendarRequested.current = true;
    void dispatch(getAllGameweeks());
  }, [dispatch, isConnected]);

  const check = useEffectEvent(() => {
    if (!isCheckDue.current || !isActive || !isConnected || !hasNext) return;
    isCheckDue.current = false;
    void dispatch(checkNextGameweekGames());
  });
  useEffect(() => check(), [hasNext, isActive, isConnected]);

  useEffect(() => {
    const timer = setInterval(() => {
      isCheckDue.current = true;
      check();
    }, 10 * ONE_MINUTE_AS_MS);
    return () => clearInterval(timer);
  }, []);
};
