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

test('a touch moves the nearer thumb', () => {
  expect([60, 90].map((offset) => thumbFor(offset, 15, 30, range))).toEqual(['low', 'high']);
});
