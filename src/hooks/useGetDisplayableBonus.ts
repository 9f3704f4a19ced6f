import { getDisplayableBonus } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter for the bonus of a multiplier: "1.05" gives "5%". */
export const useGetDisplayableBonus = () => {
  const locale = useLocale();
  return (multiplier?: string, extra?: number) => getDisplayableBonus(multiplier, locale, extra);
};
