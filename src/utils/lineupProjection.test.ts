import type { CardRecord } from '@/records/cards';
import { getProjectedScore, getProjectedTier } from './lineupProjection';

const card = (Power?: string) => ({ Power }) as CardRecord;

test('each card counts by its power, an empty slot not at all', () => {
  const basketball = [{ card: card('1.05'), bestProjection: 10 }, null, { card: card('1.10'), bestProjection: 20 }];
  expect(getProjectedScore(basketball)).toBeCloseTo(32.5);
  expect(getProjectedScore([{ card: card(), totalProjected: 12 }])).toBe(12);
});

const stats = [
  { endRange: 100, tier: 3 },
  { endRange: 150, tier: 2 },
  { endRange: 120, tier: 4 },
].map((tier) => ({ ...tier, scarcity: 'LIMITED', startRange: 0 }));
test.each([
  [90, 0],
  [100, 3],
  [120, 4],
  [160, 4],
])('%d points reach tier %d, the last of the list that they reach', (score, tier) => {
  expect(getProjectedTier(score, { stats })).toBe(tier);
  expect(getProjectedTier(score, {})).toBe(0);
});
