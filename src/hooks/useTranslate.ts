import { translate, type TextKey, type PlaceholderValues } from '@/i18n/translate';
import { useLocale } from './useLocale';

/** Returns a function that translates a text for use inside a sentence. For texts on their own, use `useT`. */
export const useTranslate = () => {
  const locale = useLocale();
  return (key: TextKey, values?: PlaceholderValues) => translate(key, values, locale);
};
