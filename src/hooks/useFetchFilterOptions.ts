import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectIsCalendarLoading } from '@/store/gameweeks/calendarSelectors';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import { fetchMissingFilterOptions } from '@/store/leagues/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { useAutoRefresh } from './useAutoRefresh';

/**
 * Fetches the football leagues, seasons and competitions that filters need, and retries every minute if that fails.
 * Waits until the calendar has loaded or failed, because the first screen depends on it.
 */
export const useFetchFilterOptions = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const isCalendarSettled = useAppSelector(
    (state) => selectCurrentGameweek(state) !== undefined || !selectIsCalendarLoading(state),
  );
  useAutoRefresh(() => dispatch(fetchMissingFilterOptions()), ONE_MINUTE_AS_MS, {
    enabled: isConnected && isCalendarSettled,
    reason: '',
  });
};
