import { useEffect } from 'react';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import { askLandingPageAhead } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/**
 * Asks for what the app opens on while nothing can be drawn yet, if the last run has left a calendar. This goes before
 * what else a start asks for: a phone sends but a few requests at a time.
 */
export const useLandingPageAhead = (isWaiting: boolean) => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasCalendar = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const isDue = isWaiting && isConnected && hasCalendar;
  useEffect(() => {
    if (isDue) dispatch(askLandingPageAhead());
  }, [dispatch, isDue]);
};
