import { getDisplayableBonusFromPercent } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a formatter for a bonus given as a fraction: "0.05" gives "5%". */
export const useGetDisplayableBonusFromPercent = () => {
  const locale = useLocale();
  return (fraction = '0') => getDisplayableBonusFromPercent(fraction, locale);
};
