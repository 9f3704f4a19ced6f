import { continued } from './continued';

test('a figure that a day lacks stands as on the day before', () => {
  const days = [{ date: '1', cards: 4 }, { date: '2', value: 7 }, { cards: 9 }, { date: '3', cards: 5 }];
  expect(continued(days as unknown as { date: string; cards: number; value: number }[], ['cards', 'value'])).toEqual([
    { date: '1', cards: 4, value: 0 },
    { date: '2', cards: 4, value: 7 },
    { date: '3', cards: 5, value: 7 },
  ]);
});
