import { useEffect, useRef } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek, selectNextGameweekGamesGameweekNumber } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks, noteCalendarTime } from '@/store/gameweeks/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useFresh } from './useFresh';

/**
 * Asks for the calendar once a run, as soon as a manager is signed in. While he looks at the app, it also makes sure
 * every ten minutes that players show their next game as it is now, and every minute while no such games are known. Each minute it
 * looks whether a gameweek has begun or ended.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const hasGames = useAppSelector((state) => Boolean(selectNextGameweekGamesGameweekNumber(state)));
  const isCalendarRequested = useRef(false);

  useEffect(() => {
    if (!isConnected || isCalendarRequested.current) return;
    isCalendarRequested.current = true;
    void dispatch(getAllGameweeks());
  }, [dispatch, isConnected]);

  useFresh(() => dispatch(noteCalendarTime()), ONE_MINUTE_AS_MS);
  const interval = (hasGames ? 10 : 1) * ONE_MINUTE_AS_MS;
  useFresh(() => dispatch(checkNextGameweekGames()), interval, { when: isConnected && hasNext });
};
