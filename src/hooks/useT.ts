import { t, type TextKey, type PlaceholderValues } from '@/i18n/translate';
import { useLocale } from './useLocale';

/**
 * Returns a function that translates a text and capitalizes its first letter. For texts inside a sentence, use
 * `useTranslate`.
 */
export const useT = () => {
  const locale = useLocale();
  return (key: TextKey, values?: PlaceholderValues) => t(key, values, locale);
};
