import { hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';

/** Returns a function that formats a date with its time, such as "21/03/2025 at 14:05". */
export const useFullDateLocalized = () => {
  const translate = useTranslate();
  const formatDate = useGetLocalizedDate();
  return (date?: string) =>
    date ? `${formatDate(date, longLocalizedDate)} ${translate('utils.at')} ${formatDate(date, hoursAndMinutes)}` : '';
};
