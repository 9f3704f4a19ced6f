import { write, type TextKey, type TextValues } from '@/i18n/translate';
import { useLocale } from './useLocale';

/** Gives texts as they stand by themselves, with a capital first. `useTranslate` is for those inside a sentence. */
export const useWrite = () => {
  const locale = useLocale();
  return (key: TextKey, values?: TextValues) => write(key, values, locale);
};
