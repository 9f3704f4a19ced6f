import { toThumbOffset, getClosestThumb, toSliderValue } from './sliderValues';

const range = { min: 15, max: 45, step: 5, length: 300 };

test.each([
  [-20, 15],
  [24, 15],
  [26, 20],
  [300, 45],
  [400, 45],
])('converts an offset of %d to the value %d', (offset, value) => {
  expect(toSliderValue(offset, range)).toBe(value);
});

test('places values outside the range at the ends of the slider', () => {
  expect([0, 15, 30, 99].map((value) => toThumbOffset(value, range))).toEqual([0, 0, 150, 300]);
});

test('selects the thumb closest to a touch', () => {
  expect([60, 90].map((offset) => getClosestThumb(offset, 15, 30, range))).toEqual(['low', 'high']);
});
