import { useCallback } from 'react';
import { getDisplayableGameweekText } from '@/i18n/gameweekTexts';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { useGetLocalizedDate } from './useGetLocalizedDate';

/** Writes a gameweek as "GW 42" and "3-9 Mar 2025". */
export const useGetDisplayableGameweekText = () => {
  const write = useGetLocalizedDate();
  return useCallback((gameweek?: GameweekRecord | null) => getDisplayableGameweekText(write, gameweek), [write]);
};
