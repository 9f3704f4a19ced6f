import { addOrdinalSuffix } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Returns a function that formats a rank in the user's language, such as "4th". */
export const useWithOrdinalSuffix = () => {
  const locale = useLocale();
  return (value?: number | null) => addOrdinalSuffix(value, locale);
};
