import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { subMonths } from 'date-fns/subMonths';
import { DateLocales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';

/** Only the language that is read is loaded. */
const dateLocales = {
  get [DateLocales.enGb]() {
    return enGB;
  },
  get [DateLocales.enUs]() {
    return enUS;
  },
  get [DateLocales.fr]() {
    return fr;
  },
};

/** A date, or what one can be made of: the text that the API sends, or milliseconds. None, "" and 0 are no date. */
export type DateLike = Date | string | number | null | undefined;

/** Of a day without a time ("2027-06-30"), its beginning where the manager is: in Greenwich it may be another day. */
export const getInstant = (date: string) => Date.parse(/^\d{4}-\d\d-\d\d$/.test(date) ? `${date}T00:00` : date);

/** How far the phone's clock lies behind Greenwich, in minutes, in winter and in summer: the same all year. */
export const getTimeZone = () => [0, 6].map((month) => new Date(2030, month).getTimezoneOffset()).join(' ');

/** No date, or one that cannot be read, gives an empty text. */
const writeDate = (date: DateLike, write: (date: Date) => string): string => {
  if (!date) return '';
  try {
    return write(new Date(typeof date === 'string' ? getInstant(date) : date));
  } catch (error) {
    console.error('Error formatting date', error);
    return '';
  }
};

/** Writes dates in one language and the device's time zone, without full stops: "20 déc 2024". */
export const getLocalizedDate =
  (locale: DateLocales) =>
  (date: DateLike, pattern: string): string =>
    writeDate(date, (moment) => format(moment, pattern, { locale: dateLocales[locale] }).replaceAll('.', ''));

/** How far a date is from now, in the largest unit that fits: "5 hours ago", or "5 hours" without suffix. */
export const getDistanceToNowStrict =
  (locale: DateLocales) =>
  (date: DateLike, addSuffix = true): string =>
    writeDate(date, (moment) => formatDistanceStrict(moment, Date.now(), { addSuffix, locale: dateLocales[locale] }));

/** The same in rounder words: "about 5 hours ago". */
export const getDistanceToNow =
  (locale: DateLocales) =>
  (date: DateLike, addSuffix = true): string =>
    writeDate(date, (moment) => formatDistance(moment, Date.now(), { addSuffix, locale: dateLocales[locale] }));

/**
 * What remains until an end, as "5 hours"; once it has passed, nothing remains: "0 seconds". `count` is for the words
 * beside it, which agree with the time: only "1" is in the singular, also in French.
 */
export const getTimeLeft = (locale: DateLocales, end: DateLike) => {
  const now = Date.now();
  const time = writeDate(end, (moment) =>
    formatDistanceStrict(Math.max(moment.getTime(), now), now, { locale: dateLocales[locale] }),
  );
  const isInDays = new Date(end ?? 0).getTime() - now >= ONE_DAY_AS_MS;
  return { time, count: Number.parseInt(time, 10) === 1 ? 1 : 2, isInDays };
};

/** Whether an end lies behind; what has none goes on. */
export const hasEnded = (end: DateLike): boolean => !!end && new Date(end).getTime() < Date.now();

/** Such a date is told by its distance to now, an older one by itself. */
export const isOfLastMonth = (date: string): boolean => new Date(date) > subMonths(Date.now(), 1);
