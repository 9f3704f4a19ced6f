import { getDisplayableGameweekText, type DisplayableGameweek } from '@/i18n/gameweekTexts';
import { useGetLocalizedDate } from './useGetLocalizedDate';

/** Returns a formatter for a gameweek's number and dates: "GW 42" and "3-9 Mar 2025". */
export const useGetDisplayableGameweekText = () => {
  const formatDate = useGetLocalizedDate();
  return (gameweek?: DisplayableGameweek | null) => getDisplayableGameweekText(formatDate, gameweek);
};

/** Like `useGetDisplayableGameweekText`, but the formatter takes the gameweek's fields as separate arguments. */
export const useGetDisplayableGameweekTextFromParams = () => {
  const getGameweekTexts = useGetDisplayableGameweekText();
  return (GwNumber: number, EndDate?: string, StartDate?: string) => getGameweekTexts({ GwNumber, EndDate, StartDate });
};
