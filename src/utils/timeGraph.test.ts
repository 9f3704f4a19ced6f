import { findNearestDay, getStackedSpans, getValuesWithin } from './timeGraph';

const line = (...values: number[]) => values.map((y, x) => ({ x, y }));

test('series stand on one another, also over one that is empty', () => {
  expect(getStackedSpans([line(1, 2), [], line(10, 20), line(5, 5)]).map((one) => one.map(({ to }) => to))).toEqual([
    [1, 2],
    [],
    [11, 22],
    [16, 27],
  ]);
});

test.each([
  [-5, 0],
  [1.4, 1],
  [1.6, 2],
  [99, 2],
])('a finger at %d chooses day %i', (time, day) => expect(findNearestDay(line(0, 0, 0), time)).toBe(day));
test('without days none is chosen', () => expect(findNearestDay([], 5)).toBe(-1));

test('beside a graph stands no value that it does not reach', () =>
  expect(getValuesWithin([-60, -30, 0, 120, 150], [-31, 129])).toEqual([-30, 0, 120]));
