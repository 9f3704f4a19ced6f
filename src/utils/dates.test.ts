import { DateLocales } from '@/constants/locales';
import {
  fullDate,
  localDayOfMonth,
  longDateReadable,
  longLocalizedDate,
  ONE_HOUR_AS_MS,
  ONE_MINUTE_AS_MS,
} from '@/constants/time';
import { getDistanceToNowStrict, getLocalizedDate, getTimeLeft } from './dates';

const date = new Date(2024, 11, 20, 14, 5);

test.each([
  [DateLocales.enGb, longDateReadable, '20 Dec 2024'],
  [DateLocales.enUs, longDateReadable, 'Dec 20, 2024'],
  [DateLocales.fr, longDateReadable, '20 déc 2024'],
  [DateLocales.fr, localDayOfMonth, 'ven 20 déc'],
  [DateLocales.enUs, longLocalizedDate, '12/20/2024'],
  [DateLocales.enGb, fullDate, 'Friday, 20 December 2024'],
])('a date in %s as %s', (locale, pattern, text) => {
  expect(getLocalizedDate(locale)(date, pattern)).toBe(text);
});

test('what is no date gives no text', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const write = getLocalizedDate(DateLocales.enGb);
  expect([write('', 'P'), write(0, 'P'), write(null, 'P')]).toEqual(['', '', '']);
  expect(log).not.toHaveBeenCalled();
  expect(write('soon', 'P')).toBe('');
});

describe('seen from now', () => {
  beforeEach(() => jest.useFakeTimers({ now: date }));
  afterEach(() => jest.useRealTimers());
  const after = (ms: number) => new Date(date.getTime() + ms);

  test.each([
    [45 * ONE_MINUTE_AS_MS, { time: '45 minutes', count: 2, isInDays: false }],
    [ONE_HOUR_AS_MS, { time: '1 heure', count: 1, isInDays: false }],
    [25 * ONE_HOUR_AS_MS, { time: '1 jour', count: 1, isInDays: true }],
    [36 * ONE_HOUR_AS_MS, { time: '2 jours', count: 2, isInDays: true }],
    [-2 * ONE_HOUR_AS_MS, { time: '0 secondes', count: 2, isInDays: false }],
  ])('an auction that ends in %s ms', (ms, left) => {
    expect(getTimeLeft(DateLocales.fr, after(ms))).toEqual(left);
  });

  test('a distance says its direction unless it is asked not to', () => {
    const write = getDistanceToNowStrict(DateLocales.enGb);
    const start = after(-5 * ONE_HOUR_AS_MS);
    expect([write(start), write(start, false), write('')]).toEqual(['5 hours ago', '5 hours', '']);
    expect(getDistanceToNowStrict(DateLocales.fr)(after(ONE_HOUR_AS_MS))).toBe('dans 1 heure');
  });
});
