import { Sports } from '@/constants/sports';
import { bySport } from './cardSplits';

test('a figure that is missing counts nothing, as a sport without an entry', () => {
  const splits = [{ sport: Sports.VexaloFootball }, { sport: Sports.VexaloBaseball, worth: 3 }];
  expect(bySport(splits, ({ worth }: { worth?: number }) => worth)).toEqual({
    vl_football: 0,
    vl_basketball: 0,
    vl_baseball: 3,
  });
});
