import { isSameDay } from 'date-fns/isSameDay';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { eachSecond } from '@/hooks/eachSecond';
import type { RootState } from '@/store/store';
import { isOldAnswer } from '@/utils/isOldAnswer';

const getDayToOpen = ({ dayChosenAt, gameweekDays, lastFetchTime, selectedDayIndex }: RootState['games']) => {
  const now = Date.now();
  const morning = new Date().setHours(3, 0, 0, 0);
  const stays = now < morning ? ![lastFetchTime, dayChosenAt].every(isOldAnswer) : dayChosenAt >= morning;
  const todaysIndex = gameweekDays.findIndex((day) => isSameDay(day, now));
  return stays || todaysIndex < 0 ? selectedDayIndex : todaysIndex;
};

/**
 * The index of the day whose games a page opens on: today, unless the manager has chosen another one since the morning.
 * Late games go on after midnight: until the morning, whoever has just looked at a day finds it again.
 */
export const useDayToOpen = (): number => {
  const { getState } = useStore<RootState>();
  return useSyncExternalStore(eachSecond, () => getDayToOpen(getState().games));
};
