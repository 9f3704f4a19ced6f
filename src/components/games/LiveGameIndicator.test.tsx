import { Sports } from '@/constants/sports';
import type { LiveDetailsRecord } from '@/records/games';
import { render, shownTexts } from '@/testing/render';
import { LiveGameIndicator } from './LiveGameIndicator';

test.each<[LiveDetailsRecord, string[]]>([
  [{ half: 'T', inning: 5 }, ['Top 5']],
  [{ half: 'T' }, []],
])('a live baseball game with %j tells %j', (liveDetails, texts) => {
  render(<LiveGameIndicator sport={Sports.VexaloBaseball} liveDetails={liveDetails} />);
  expect(shownTexts()).toEqual(texts);
});
