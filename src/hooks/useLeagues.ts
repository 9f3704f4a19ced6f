import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectIsCalendarLoading } from '@/store/gameweeks/calendarSelectors';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import { fetchMissingLists } from '@/store/leagues/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useFresh } from './useFresh';

/**
 * Asks for the leagues, seasons and competitions that filters offer, whatever screen the manager has come to, and each
 * minute for those that could not be had. The first screen waits for the calendar: that goes first, or fails.
 */
export const useLeagues = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const isTurn = useAppSelector(
    (state) => selectCurrentGameweek(state) !== undefined || !selectIsCalendarLoading(state),
  );
  useFresh(() => dispatch(fetchMissingLists()), ONE_MINUTE_AS_MS, { when: isConnected && isTurn, reason: '' });
};
