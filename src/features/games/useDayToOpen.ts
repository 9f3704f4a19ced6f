import { isSameDay } from 'date-fns/isSameDay';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { eachSecond } from '@/hooks/eachSecond';
import { useToday } from '@/hooks/useToday';
import { selectDayChosenAt, selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { useAppSelector, type RootState } from '@/store/store';
import { isOldAnswer } from '@/utils/isOldAnswer';

/**
 * The index of the day whose games a page opens on: today, unless the manager has chosen another one since it began, or
 * has just looked at one in the first hours of today: late games go on after midnight.
 */
export const useDayToOpen = (): number => {
  const today = useToday();
  const selected = useAppSelector(selectSelectedDayIndex);
  const isChosen = useAppSelector(selectDayChosenAt) >= today;
  const { getState } = useStore<RootState>();
  const isOld = useSyncExternalStore(eachSecond, () => [today, getState().games.lastFetchTime].some(isOldAnswer));
  const todaysIndex = useAppSelector(selectGameweekDays).findIndex((day) => isSameDay(day, today));
  const stays = isChosen || !isOld || todaysIndex < 0;
  return stays ? selected : todaysIndex;
};
