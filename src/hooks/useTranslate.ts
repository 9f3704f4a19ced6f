import { translate, type TextKey, type TextValues } from '@/i18n/translate';
import { useLocale } from './useLocale';

/** Gives texts in the manager's language; a change of it shows at once. */
export const useTranslate = () => {
  const locale = useLocale();
  return (key: TextKey, values?: TextValues) => translate(key, values, locale);
};
