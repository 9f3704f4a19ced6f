import { MILLISECONDS_IN_A_SECOND, ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek, selectNextGameweekGamesGameweekNumber } from '@/store/gameweeks/calendarSelectors';
import { checkNextGameweekGames, getAllGameweeks, updateCalendarTime } from '@/store/gameweeks/operations';
import { gameweekOfLateLineupLeft } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { STALE_AFTER_MS } from '@/utils/isStale';
import { useAutoRefresh, useOnReturn } from './useAutoRefresh';

/**
 * Fetches the calendar after sign-in and again after some hours. While the app is in the foreground, also checks every
 * second whether a gameweek has begun or ended, and every ten minutes whether the players' next games are outdated.
 * Until the next games have loaded, this last check runs every minute.
 */
export const useGameweeks = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasNext = useAppSelector((state) => selectNextFootballGameweek(state) !== undefined);
  const areNextGamesLoaded = useAppSelector((state) => Boolean(selectNextGameweekGamesGameweekNumber(state)));

  useAutoRefresh(() => dispatch(getAllGameweeks()), STALE_AFTER_MS, { enabled: isConnected });
  useAutoRefresh(() => dispatch(updateCalendarTime()), MILLISECONDS_IN_A_SECOND);
  useOnReturn(() => dispatch(gameweekOfLateLineupLeft()));
  const checkIntervalMs = (areNextGamesLoaded ? 10 : 1) * ONE_MINUTE_AS_MS;
  useAutoRefresh(() => dispatch(checkNextGameweekGames()), checkIntervalMs, { enabled: isConnected && hasNext });
};
