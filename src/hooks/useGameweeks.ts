import { MILLISECONDS_IN_A_SECOND, ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek, selectNextGameweekGamesGameweekNumber } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks, noteCalendarTime } from '@/store/gameweeks/operations';
import { gameweekOfLateLineupLeft } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { OLD_ANSWER_AGE } from '@/utils/isOldAnswer';
import { useFresh, useReturn } from './useFresh';

/**
 * Asks for the calendar as soon as a manager is signed in, and again after some hours. While he looks at the app, it also
 * makes sure every ten minutes that players show their next game as it is now, and every minute while no such games are
 * known. Each second it looks whether a gameweek has begun or ended.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const hasGames = useAppSelector((state) => Boolean(selectNextGameweekGamesGameweekNumber(state)));

  useFresh(() => dispatch(getAllGameweeks()), OLD_ANSWER_AGE, { when: isConnected });
  useFresh(() => dispatch(noteCalendarTime()), MILLISECONDS_IN_A_SECOND);
  useReturn(() => dispatch(gameweekOfLateLineupLeft()));
  const interval = (hasGames ? 10 : 1) * ONE_MINUTE_AS_MS;
  useFresh(() => dispatch(checkNextGameweekGames()), interval, { when: isConnected && hasNext });
};
