import { localizeNumberWithDecimals } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter for numbers in the user's language. */
export const useLocalizeNumber = () => {
  const locale = useLocale();
  return (value: number | undefined, maxDigits: number, minDigits?: number) =>
    localizeNumberWithDecimals(value, locale, maxDigits, minDigits);
};
