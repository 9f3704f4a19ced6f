import { findNearestDayIndex, getStackedSpans, getAxisValuesInRange } from './timeGraph';

const createPoints = (...values: number[]) => values.map((y, x) => ({ x, y }));

test('stacks the series, even if one of them is empty', () => {
  expect(
    getStackedSpans([createPoints(1, 2), [], createPoints(10, 20), createPoints(5, 5)]).map((spans) =>
      spans.map(({ to }) => to),
    ),
  ).toEqual([[1, 2], [], [11, 22], [16, 27]]);
});

test.each([
  [-5, 0],
  [1.4, 1],
  [1.6, 2],
  [99, 2],
])('a touch at %d selects the day with index %i', (time, day) =>
  expect(findNearestDayIndex(createPoints(0, 0, 0), time)).toBe(day),
);
test('selects no day if the graph has none', () => expect(findNearestDayIndex([], 5)).toBe(-1));

test("leaves out axis values outside of the graph's range", () =>
  expect(getAxisValuesInRange([-60, -30, 0, 120, 150], [-31, 129])).toEqual([-30, 0, 120]));
