import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { subMonths } from 'date-fns/subMonths';
import { DateLocales } from '@/constants/locales';
import { ONE_DAY_AS_MS } from '@/constants/time';

/** Locales for `date-fns`. They are getters so that only the locale in use is loaded. */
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

/** A date, a date string from the API or a timestamp in milliseconds. "" and 0 mean that there is no date. */
export type DateLike = Date | string | number | null | undefined;

/**
 * Converts a date string to a timestamp. Dates without a time ("2027-06-30") are read as midnight in the device's time
 * zone, not in UTC.
 */
export const toTimestamp = (date: string) => Date.parse(/^\d{4}-\d\d-\d\d$/.test(date) ? `${date}T00:00` : date);

/**
 * Returns an identifier for the device's time zone, which consists of its UTC offsets in January and July. It doesn't
 * change with daylight saving time.
 */
export const getTimeZoneId = () => [0, 6].map((month) => new Date(2030, month).getTimezoneOffset()).join(' ');

/** Formats a date. Returns an empty string if the date is missing or invalid. */
const formatDate = (date: DateLike, formatValidDate: (date: Date) => string): string => {
  if (!date) return '';
  try {
    return formatValidDate(new Date(typeof date === 'string' ? toTimestamp(date) : date));
  } catch (error) {
    console.error('Error formatting date', error);
    return '';
  }
};

/**
 * Returns a function that formats dates for the locale and the device's time zone. Removes the periods after
 * abbreviations: "20 déc 2024".
 */
export const getLocalizedDate =
  (locale: DateLocales) =>
  (date: DateLike, pattern: string): string =>
    formatDate(date, (parsedDate) => format(parsedDate, pattern, { locale: dateLocales[locale] }).replaceAll('.', ''));

/**
 * Returns a function that formats the time between a date and now in the largest unit that fits: "5 hours ago", or "5
 * hours" without suffix.
 */
export const getStrictDistanceToNowFormatter =
  (locale: DateLocales) =>
  (date: DateLike, addSuffix = true): string =>
    formatDate(date, (parsedDate) =>
      formatDistanceStrict(parsedDate, Date.now(), { addSuffix, locale: dateLocales[locale] }),
    );

/** Like `getStrictDistanceToNowFormatter`, but approximate: "about 5 hours ago". */
export const getDistanceToNowFormatter =
  (locale: DateLocales) =>
  (date: DateLike, addSuffix = true): string =>
    formatDate(date, (parsedDate) =>
      formatDistance(parsedDate, Date.now(), { addSuffix, locale: dateLocales[locale] }),
    );

/**
 * Returns the time left until `endDate`, such as "5 hours", or "0 seconds" if it has passed. `count` is 1 if the
 * surrounding text should be singular and 2 if it should be plural. "0 seconds" is plural, also in French.
 */
export const getTimeLeft = (locale: DateLocales, endDate: DateLike) => {
  const now = Date.now();
  const time = formatDate(endDate, (parsedDate) =>
    formatDistanceStrict(Math.max(parsedDate.getTime(), now), now, { locale: dateLocales[locale] }),
  );
  const isInDays = new Date(endDate ?? 0).getTime() - now >= ONE_DAY_AS_MS;
  return { time, count: Number.parseInt(time, 10) === 1 ? 1 : 2, isInDays };
};

/** Whether the end date has passed. `false` if there is no end date. */
export const hasEnded = (endDate: DateLike): boolean => !!endDate && new Date(endDate).getTime() < Date.now();

/** Whether a date is recent enough to be shown relative to now, such as "5 days ago". */
export const isWithinLastMonth = (date: string): boolean => new Date(date) > subMonths(Date.now(), 1);
