import { DateLocales } from '@/constants/locales';
import { fullDate, localDayOfMonth, longDateReadable, longLocalizedDate } from '@/constants/time';
import { getLocalizedDate } from './dates';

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
