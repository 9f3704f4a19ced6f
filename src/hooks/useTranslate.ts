import { translate, type TextKey, type TextValues } from '@/i18n/translate';
import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

/** Gives texts in the manager's language; a change of it shows at once. */
export const useTranslate = () => {
  const locale = useAppSelector(selectLocale);
  return (key: TextKey, values?: TextValues) => translate(key, values, locale);
};
