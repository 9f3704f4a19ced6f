import type { RosterHistoryItemRecord } from '@/records/gallery';
import { getRosterSeries, getStackedDomain, SCARCITY_VALUE_FIELDS, SPORT_VALUE_FIELDS } from './rosterGraph';

const DAY_MS = 86_400_000;
const createHistory = (values: Partial<Record<string, number[]>>): RosterHistoryItemRecord[] => {
  const length = Math.max(...Object.values(values).map((fieldValues) => fieldValues?.length ?? 0));
  return Array.from({ length }, (_, day) => {
    const createField = (name: string) => [`estimated_gallery_value_${name}`, values[name]?.[day] ?? 0];
    const names = ['limited', 'rare', 'super_rare', 'unique', 'football', 'basketball', 'baseball'];
    return { date: new Date(day * DAY_MS).toISOString(), ...Object.fromEntries(names.map(createField)) };
  }) as RosterHistoryItemRecord[];
};
const getHeights = <Name extends string>(series: Record<Name, { y: number }[]>) =>
  Object.fromEntries(Object.entries<{ y: number }[]>(series).map(([name, line]) => [name, line.map(({ y }) => y)]));

test('starts a single scarcity at its first value, and all scarcities at the start of the history', () => {
  const items = createHistory({ rare: [0, 0, 4, 5], limited: [0, 1, 2, 3] });
  const emptyLines = { LIMITED: [], RARE: [], 'SUPER RARE': [], UNIQUE: [] };
  expect(getHeights(getRosterSeries(items, SCARCITY_VALUE_FIELDS, 'RARE'))).toEqual({ ...emptyLines, RARE: [4, 5] });
  const allLines = getRosterSeries(items, SCARCITY_VALUE_FIELDS, 'all', true);
  expect(getHeights(allLines)).toEqual({ ...emptyLines, LIMITED: [0, 1, 2, 3], RARE: [0, 0, 4, 5] });
});

test('starts all sports on the same day and leaves out those without a value', () => {
  const items = createHistory({ football: [0, 2, 3], basketball: [0, 0, 1] });
  const series = getRosterSeries(items, SPORT_VALUE_FIELDS, 'all');
  expect(getHeights(series)).toEqual({ vl_football: [2, 3], vl_basketball: [0, 1], vl_baseball: [] });
});

test.each([
  [180, 180],
  [200, 67],
  [366, 53],
])('reduces %i days to %i points', (days, pointCount) => {
  const items = createHistory({ football: Array.from({ length: days }, () => 1) });
  expect(getRosterSeries(items, SPORT_VALUE_FIELDS, 'vl_football').vl_football).toHaveLength(pointCount);
});

test('includes the top of the stacked lines in the range', () => {
  const line = (...values: number[]) => values.map((y, day) => ({ x: day * DAY_MS, y }));
  expect(getStackedDomain([line(4, 10), line(5, 2), []], 9 * DAY_MS)).toEqual({ x: [0, DAY_MS], y: [0, 15] });
  expect(getStackedDomain([[], []], 5)).toEqual({ x: [5, 0], y: [0, 0] });
});
