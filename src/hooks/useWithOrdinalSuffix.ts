import { withOrdinalSuffix } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** Writes a place in the manager's language: "4th". */
export const useWithOrdinalSuffix = () => {
  const locale = useLocale();
  return (value?: number | null) => withOrdinalSuffix(value, locale);
};
