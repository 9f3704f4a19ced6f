import { fillMissingValues } from './fillMissingValues';

test('sorts the days and fills in missing values from the day before', () => {
  const days = [
    { date: '2026-12-03', cards: 5 },
    { cards: 9 },
    { date: '2026-12-02', value: 7 },
    { date: '2026-12-01', cards: 4 },
  ];
  expect(
    fillMissingValues(days as unknown as { date: string; cards: number; value: number }[], ['cards', 'value']),
  ).toEqual([
    { date: '2026-12-01', cards: 4, value: 0 },
    { date: '2026-12-02', cards: 4, value: 7 },
    { date: '2026-12-03', cards: 5, value: 7 },
  ]);
});
