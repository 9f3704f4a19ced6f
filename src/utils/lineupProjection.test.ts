import type { CardRecord } from '@/records/cards';
import { getProjectedScore, getProjectedTier } from './lineupProjection';

const createCard = (Power?: string) => ({ Power }) as CardRecord;

test("multiplies each score by the card's power and ignores empty slots", () => {
  const basketballPlayers = [
    { card: createCard('1.05'), bestProjection: 10 },
    null,
    { card: createCard('1.10'), bestProjection: 20 },
  ];
  expect(getProjectedScore(basketballPlayers)).toBeCloseTo(32.5);
  expect(getProjectedScore([{ card: createCard(), totalProjected: 12 }])).toBe(12);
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
])('with %d points, the last tier reached in the list is %d (0 if there is none)', (score, tier) => {
  expect(getProjectedTier(score, { stats })).toBe(tier);
  expect(getProjectedTier(score, {})).toBe(0);
});
