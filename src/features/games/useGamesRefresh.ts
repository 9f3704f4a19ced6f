import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { setAreGamesUpToDate } from '@/store/games/gamesSlice';
import { updateGamesList } from '@/store/games/operations';
import { selectAreGamesUpToDate } from '@/store/games/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Keeps the gameweek's games fresh while the manager looks at them. */
export const useGamesRefresh = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isActive = useIsAppActive();
  const isUpToDate = useAppSelector(selectAreGamesUpToDate);

  // Each of these is a reason to check: how old the games are then decides.
  useEffect(() => {
    if (isFocused && isActive) void dispatch(updateGamesList());
  }, [dispatch, isActive, isFocused, isUpToDate]);

  useEffect(() => {
    const timer = setInterval(() => dispatch(setAreGamesUpToDate(false)), GW_SCREEN_AUTO_REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch]);
};
