import { offsetOf, thumbFor, valueAt } from './sliderValues';

const range = { min: 15, max: 45, step: 5, length: 300 };

test.each([
  [-20, 15],
  [24, 15],
  [26, 20],
  [300, 45],
  [400, 45],
])('an offset of %d is the value %d', (offset, value) => {
  expect(valueAt(offset, range)).toBe(value);
});

test('a value that the slider does not reach stands at its end', () => {
  expect([0, 15, 30, 99].map((value) => offsetOf(value, range))).toEqual([0, 0, 150, 300]);
});

test.each([
  ['the nearer thumb', 60, 15, 30, 'low'],
  ['the nearer thumb', 90, 15, 30, 'high'],
  ['the low one of two in one place, from the left', 140, 30, 30, 'low'],
  ['the high one of two in one place, from the right', 160, 30, 30, 'high'],
  ['the high one of two at the minimum', 0, 15, 15, 'high'],
  ['the high one of two at the minimum, from the left', -8, 15, 15, 'high'],
  ['the low one of two at the maximum', 300, 45, 45, 'low'],
])('a touch moves %s', (_, offset, low, high, thumb) => {
  expect(thumbFor(offset, low, high, range)).toBe(thumb);
});
