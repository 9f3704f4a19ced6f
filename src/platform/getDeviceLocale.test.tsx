import { getDeviceLocale } from './getDeviceLocale';

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-US-u-fw-fri-mu-celsius' }] }));

test('ignores regional preferences such as the first day of the week', () => {
  expect(getDeviceLocale()).toBe('en-US');
});
