import { isToday } from 'date-fns/isToday';
import { useState } from 'react';
import { useFreshPage } from '@/hooks/useFresh';
import { updateSelectedDay } from '@/store/games/gamesSlice';
import { selectGameweekDays } from '@/store/games/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whoever comes back on another day of the gameweek finds the games of that. Gives when this last happened. */
export const useTodaysGames = () => {
  const dispatch = useAppDispatch();
  const days = useAppSelector(selectGameweekDays);
  const [changedAt, setChangedAt] = useState(0);
  useFreshPage((since) => {
    const today = days.findIndex((day) => isToday(day));
    if (today < 0 || isToday(since)) return;
    dispatch(updateSelectedDay(today));
    setChangedAt(Date.now());
  });
  return changedAt;
};
