import type { RosterHistoryItemRecord } from '@/records/gallery';
import { getRosterSeries, getStackedDomain, SCARCITY_SERIES, SPORT_SERIES } from './rosterGraph';

const DAY = 86_400_000;
const history = (values: Partial<Record<string, number[]>>): RosterHistoryItemRecord[] => {
  const length = Math.max(...Object.values(values).map((list) => list?.length ?? 0));
  return Array.from({ length }, (_, day) => {
    const value = (name: string) => [`estimated_gallery_value_${name}`, values[name]?.[day] ?? 0];
    const names = ['limited', 'rare', 'super_rare', 'unique', 'football', 'basketball', 'baseball'];
    return { date: new Date(day * DAY).toISOString(), ...Object.fromEntries(names.map(value)) };
  }) as RosterHistoryItemRecord[];
};
const heights = <Name extends string>(series: Record<Name, { y: number }[]>) =>
  Object.fromEntries(Object.entries<{ y: number }[]>(series).map(([name, line]) => [name, line.map(({ y }) => y)]));

test('a single scarcity begins with its first value, all of them with the history', () => {
  const items = history({ rare: [0, 0, 4, 5], limited: [0, 1, 2, 3] });
  const empty = { LIMITED: [], RARE: [], 'SUPER RARE': [], UNIQUE: [] };
  expect(heights(getRosterSeries(items, SCARCITY_SERIES, 'RARE'))).toEqual({ ...empty, RARE: [4, 5] });
  const all = getRosterSeries(items, SCARCITY_SERIES, 'all', true);
  expect(heights(all)).toEqual({ ...empty, LIMITED: [0, 1, 2, 3], RARE: [0, 0, 4, 5] });
});

test('sports begin together, and those without a value are not drawn', () => {
  const items = history({ football: [0, 2, 3], basketball: [0, 0, 1] });
  const series = getRosterSeries(items, SPORT_SERIES, 'all');
  expect(heights(series)).toEqual({ vl_football: [2, 3], vl_basketball: [0, 1], vl_baseball: [] });
});

test.each([
  [180, 180],
  [200, 67],
  [366, 53],
])('of %i days %i are drawn', (days, drawn) => {
  const items = history({ football: Array.from({ length: days }, () => 1) });
  expect(getRosterSeries(items, SPORT_SERIES, 'vl_football').vl_football).toHaveLength(drawn);
});

test('a graph reaches as high as its lines on one another', () => {
  const line = (...values: number[]) => values.map((y, day) => ({ x: day * DAY, y }));
  expect(getStackedDomain([line(4, 10), line(5, 2), []], 9 * DAY)).toEqual({ x: [0, DAY], y: [0, 15] });
  expect(getStackedDomain([[], []], 5)).toEqual({ x: [5, 0], y: [0, 0] });
});
