import { getDecimalSeparator } from '@/utils/numbers';
import { useLocale } from './useLocale';

export const useDecimalSeparator = () => getDecimalSeparator(useLocale());
