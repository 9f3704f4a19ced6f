import { getDisplayableGameweekText, type WritableGameweek } from '@/i18n/gameweekTexts';
import { useGetLocalizedDate } from './useGetLocalizedDate';

/** Writes a gameweek as "GW 42" and "3-9 Mar 2025". */
export const useGetDisplayableGameweekText = () => {
  const write = useGetLocalizedDate();
  return (gameweek?: WritableGameweek | null) => getDisplayableGameweekText(write, gameweek);
};

/** The same for a screen that knows a gameweek from its route alone. */
export const useGetDisplayableGameweekTextFromParams = () => {
  const getText = useGetDisplayableGameweekText();
  return (GwNumber: number, EndDate?: string, StartDate?: string) => getText({ GwNumber, EndDate, StartDate });
};
