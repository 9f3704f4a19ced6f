import { useEffect, useRef } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks } from '@/store/gameweeks/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useFresh } from './useFresh';

/**
 * Asks for the calendar once a run, as soon as a manager is signed in. While he looks at the app, it also makes sure
 * every ten minutes that players show their next game.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const isCalendarRequested = useRef(false);

  useEffect(() => {
    if (!isConnected || isCalendarRequested.current) return;
    isCalendarRequested.current = true;
    void dispatch(getAllGameweeks());
  }, [dispatch, isConnected]);

  useFresh(() => dispatch(checkNextGameweekGames()), 10 * ONE_MINUTE_AS_MS, { when: isConnected && hasNext });
};
