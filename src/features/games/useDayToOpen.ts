import { isSameDay } from 'date-fns/isSameDay';
import { useToday } from '@/hooks/useToday';
import { selectDayChosenAt, selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';

/** The index of the day whose games a page opens on: today, unless the manager has chosen another one since it began. */
export const useDayToOpen = (): number => {
  const today = useToday();
  const selected = useAppSelector(selectSelectedDayIndex);
  const isChosen = useAppSelector(selectDayChosenAt) >= today;
  const todaysIndex = useAppSelector(selectGameweekDays).findIndex((day) => isSameDay(day, today));
  return isChosen || todaysIndex < 0 ? selected : todaysIndex;
};
