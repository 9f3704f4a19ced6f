import { deviceLocale } from './deviceLocale';

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-US-u-fw-fri-mu-celsius' }] }));

test('an American phone speaks American, whatever its first day of the week', () => {
  expect(deviceLocale()).toBe('en-US');
});
