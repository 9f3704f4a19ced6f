import { t, type TextKey, type TextValues } from '@/i18n/translate';
import { useLocale } from './useLocale';

/**
 * Returns a function that translates a text and capitalizes its first letter. For texts inside a sentence, use
 * `useTranslate`.
 */
export const useT = () => {
  const locale = useLocale();
  return (key: TextKey, values?: TextValues) => t(key, values, locale);
};
