import { useCallback } from 'react';
import { roundBigIntegers } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Writes 12,345 as "12K". */
export const useRoundBigIntegers = () => {
  const locale = useLocale();
  return useCallback((value: number) => roundBigIntegers(value, locale), [locale]);
};
