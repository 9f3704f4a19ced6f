import { useCallback } from 'react';
import { getBonus } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Writes the bonus of a multiplier without its "%": "1.05" gives "5". */
export const useGetBonus = () => {
  const locale = useLocale();
  return useCallback((multiplier?: string, extra?: number) => getBonus(multiplier, locale, extra), [locale]);
};
