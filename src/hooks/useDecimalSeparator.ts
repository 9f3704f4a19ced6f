import { getDecimalSeparator } from '@/utils/numbers';
import { useLocale } from './useLocale';

/** What a typed number shows between units and decimals. */
export const useDecimalSeparator = () => getDecimalSeparator(useLocale());
