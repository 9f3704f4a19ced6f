import { hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';

/** Writes a moment as "21/03/2025 at 14:05". */
export const useFullDateLocalized = () => {
  const translate = useTranslate();
  const write = useGetLocalizedDate();
  return (date?: string) =>
    date ? `${write(date, longLocalizedDate)} ${translate('utils.at')} ${write(date, hoursAndMinutes)}` : '';
};
