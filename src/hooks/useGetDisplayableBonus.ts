import { getDisplayableBonus } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter that converts a card's multiplier to a bonus: "1.05" gives "5%". */
export const useGetDisplayableBonus = () => {
  const locale = useLocale();
  return (multiplier?: string, extra?: number) => getDisplayableBonus(multiplier, locale, extra);
};
