import { getBonus } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter that converts a card's multiplier to a bonus without a percent sign: "1.05" gives "5". */
export const useGetBonus = () => {
  const locale = useLocale();
  return (multiplier?: string, extra?: number) => getBonus(multiplier, locale, extra);
};
