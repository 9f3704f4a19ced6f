import { DateLocales } from '@/constants/locales';
import {
  fullDate,
  localDayOfMonth,
  longDateReadable,
  longLocalizedDate,
  ONE_HOUR_AS_MS,
  ONE_MINUTE_AS_MS,
} from '@/constants/time';
import { getStrictDistanceToNowFormatter, getLocalizedDate, getTimeLeft } from './dates';

const date = new Date(2024, 11, 20, 14, 5);

test.each([
  [DateLocales.enGb, longDateReadable, '20 Dec 2024'],
  [DateLocales.enUs, longDateReadable, 'Dec 20, 2024'],
  [DateLocales.fr, longDateReadable, '20 déc 2024'],
  [DateLocales.fr, localDayOfMonth, 'ven 20 déc'],
  [DateLocales.enUs, longLocalizedDate, '12/20/2024'],
  [DateLocales.enGb, fullDate, 'Friday, 20 December 2024'],
])('formats a date for %s with the pattern %s', (locale, pattern, text) => {
  expect(getLocalizedDate(locale)(date, pattern)).toBe(text);
});

test('returns an empty string for missing and invalid dates', () => {
  const logError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const formatDate = getLocalizedDate(DateLocales.enGb);
  expect([formatDate('', 'P'), formatDate(0, 'P'), formatDate(null, 'P')]).toEqual(['', '', '']);
  expect(logError).not.toHaveBeenCalled();
  expect(formatDate('soon', 'P')).toBe('');
});

describe('relative to now', () => {
  beforeEach(() => jest.useFakeTimers({ now: date }));
  afterEach(() => jest.useRealTimers());
  const getDateAfter = (ms: number) => new Date(date.getTime() + ms);

  test.each([
    [45 * ONE_MINUTE_AS_MS, { time: '45 minutes', count: 2, isInDays: false }],
    [ONE_HOUR_AS_MS, { time: '1 heure', count: 1, isInDays: false }],
    [25 * ONE_HOUR_AS_MS, { time: '1 jour', count: 1, isInDays: true }],
    [36 * ONE_HOUR_AS_MS, { time: '2 jours', count: 2, isInDays: true }],
    [-2 * ONE_HOUR_AS_MS, { time: '0 secondes', count: 2, isInDays: false }],
  ])('returns the time left for an auction that ends in %s ms', (ms, timeLeft) => {
    expect(getTimeLeft(DateLocales.fr, getDateAfter(ms))).toEqual(timeLeft);
  });

  test('says whether the date is in the past or the future, unless the suffix is turned off', () => {
    const formatDate = getStrictDistanceToNowFormatter(DateLocales.enGb);
    const start = getDateAfter(-5 * ONE_HOUR_AS_MS);
    expect([formatDate(start), formatDate(start, false), formatDate('')]).toEqual(['5 hours ago', '5 hours', '']);
    expect(getStrictDistanceToNowFormatter(DateLocales.fr)(getDateAfter(ONE_HOUR_AS_MS))).toBe('dans 1 heure');
  });
});
