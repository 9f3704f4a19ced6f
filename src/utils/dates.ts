import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { format } from 'date-fns/format';
import { DateLocales } from '@/constants/locales';

export const dateLocales = { [DateLocales.enGb]: enGB, [DateLocales.enUs]: enUS, [DateLocales.fr]: fr };

/**
 * Writes dates in one language and the device's time zone, without full stops: "20 déc 2024".
 * No date, or one that cannot be read, gives an empty text.
 */
export const getLocalizedDate =
  (locale: DateLocales) =>
  (date: Date | string | number | null | undefined, pattern: string): string => {
    if (!date) return '';
    try {
      return format(new Date(date), pattern, { locale: dateLocales[locale] }).replaceAll('.', '');
    } catch (error) {
      console.error('Error formatting date', error);
      return '';
    }
  };
