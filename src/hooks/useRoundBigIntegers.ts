import { roundBigIntegers } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter for large numbers: 12,345 gives "12K". */
export const useRoundBigIntegers = () => {
  const locale = useLocale();
  return (value: number) => roundBigIntegers(value, locale);
};
