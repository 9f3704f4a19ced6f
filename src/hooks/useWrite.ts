import { write, type TextKey, type TextValues } from '@/i18n/translate';
import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

/** Gives texts as they stand by themselves, with a capital first. `useTranslate` is for those inside a sentence. */
export const useWrite = () => {
  const locale = useAppSelector(selectLocale);
  return (key: TextKey, values?: TextValues) => write(key, values, locale);
};
