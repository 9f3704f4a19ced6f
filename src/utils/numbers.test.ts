import { Locales } from '@/constants/locales';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import {
  getBonus,
  getDisplayableBonus,
  localizeNumberWithDecimals,
  roundBigIntegers,
  addOrdinalSuffix,
} from './numbers';

const { enGb, enUs, fr } = Locales;

test.each([
  [1234.56, enGb, 1, '1,234.6'],
  [1234.56, fr, 1, '1\u202F234,6'],
  [1.005, enUs, 2, '1.01'],
  [-2.5, enGb, 0, '-3'],
  [-0.04, enGb, 1, '0'],
  [1e-7, enGb, 2, '0'],
  [1_234_567, enGb, 0, '1,234,567'],
  [undefined, enGb, 0, 'noData'],
])('formats %s in %s with %s decimals', (value, locale, decimals, text) => {
  expect(localizeNumberWithDecimals(value, locale, decimals)).toBe(text);
});

test.each([
  [999, '999'],
  [1500, '1.5K'],
  [10_000, '10K'],
  [12_345, '12K'],
  [999_999, '1,000K'],
  [2_345_678, '2.3M'],
  [-1500, '-1.5K'],
])('shortens %s to %s', (value, text) => {
  expect(roundBigIntegers(value, enGb)).toBe(text);
});

test('converts a multiplier to its bonus', () => {
  expect([getBonus('1.125', fr), getBonus('0', enGb), getDisplayableBonus('1.05', fr, 2.5)]).toEqual([
    '12,5',
    '0',
    '7,5%',
  ]);
  expect(displayPercentOrDashes(getBonus(undefined, enGb))).toBe('---');
});

test.each([
  [enGb, [1, 2, 3, 4, 11, 12, 13, 21, 111, 1001, 0], '1st 2nd 3rd 4th 11th 12th 13th 21st 111th 1,001st '],
  [fr, [1, 2, 11, 21], '1ᵉʳ 2ᵉ 11ᵉ 21ᵉ'],
])('formats ranks in %s', (locale, ranks, text) => {
  expect(ranks.map((rank) => addOrdinalSuffix(rank, locale)).join(' ')).toBe(text);
});
