import { Sports } from '@/constants/sports';
import type { LiveDetailsRecord } from '@/records/games';
import { render, getTexts } from '@/testing/render';
import { LiveGameIndicator } from './LiveGameIndicator';

test.each<[LiveDetailsRecord, string[]]>([
  [{ half: 'T', inning: 5 }, ['Top 5']],
  [{ half: 'T' }, []],
])('shows a live baseball game with %j as %j', (liveDetails, texts) => {
  render(<LiveGameIndicator sport={Sports.VexaloBaseball} liveDetails={liveDetails} />);
  expect(getTexts()).toEqual(texts);
});
