import { roundBigIntegers } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Writes 12,345 as "12K". */
export const useRoundBigIntegers = () => {
  const locale = useLocale();
  return (value: number) => roundBigIntegers(value, locale);
};
