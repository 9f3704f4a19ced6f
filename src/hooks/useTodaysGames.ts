import { isSameDay } from 'date-fns/isSameDay';
import { isToday } from 'date-fns/isToday';
import { selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { useReturn } from './useFresh';

/** Whoever has left the games of the day finds those of today when he comes back on another one: `show` is given its index. */
export const useTodaysGames = (show: (dayIndex: number) => void) => {
  const days = useAppSelector(selectGameweekDays);
  const selectedDay = days[useAppSelector(selectSelectedDayIndex)];
  useReturn((leftAt) => {
    const today = days.findIndex((day) => isToday(day));
    if (today >= 0 && selectedDay && isSameDay(selectedDay, leftAt)) show(today);
  });
};
