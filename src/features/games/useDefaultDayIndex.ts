import { isSameDay } from 'date-fns/isSameDay';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { subscribeToClock } from '@/hooks/subscribeToClock';
import type { RootState } from '@/store/store';
import { isStale } from '@/utils/isStale';

const getDefaultDayIndex = ({ daySelectedAt, gameweekDays, lastFetchTime, selectedDayIndex }: RootState['games']) => {
  const now = Date.now();
  const threeAm = new Date().setHours(3, 0, 0, 0);
  const shouldKeepSelectedDay =
    now < threeAm ? ![lastFetchTime, daySelectedAt].every(isStale) : daySelectedAt >= threeAm;
  const todayIndex = gameweekDays.findIndex((day) => isSameDay(day, now));
  return shouldKeepSelectedDay || todayIndex < 0 ? selectedDayIndex : todayIndex;
};

/**
 * Returns the index of the day that is shown by default: today, or the selected day if the user has selected it since 3
 * a.m. or if the gameweek doesn't include today. Until 3 a.m. a recently viewed day is kept, because games may run past
 * midnight.
 */
export const useDefaultDayIndex = (): number => {
  const { getState } = useStore<RootState>();
  return useSyncExternalStore(subscribeToClock, () => getDefaultDayIndex(getState().games));
};
