import { Sports } from '@/constants/sports';
import { getValuesBySport } from './cardSplits';

test('returns 0 for sports without an entry or without a value', () => {
  const splits = [{ sport: Sports.VexaloFootball }, { sport: Sports.VexaloBaseball, worth: 3 }];
  expect(getValuesBySport(splits, ({ worth }: { worth?: number }) => worth)).toEqual({
    vl_football: 0,
    vl_basketball: 0,
    vl_baseball: 3,
  });
});
