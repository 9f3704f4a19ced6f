import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import { getCardRewardCounts, getLandingPageRewardDetails, getNumberOfLinesForSummary } from './rewardDetails';

const duplicateCards = [
  { scarcity: UppercaseScarcities.Rare, count: 1 },
  { scarcity: UppercaseScarcities.Rare, count: 3 },
  { scarcity: UppercaseScarcities.Unique, count: 0 },
];

test.each<[string, LandingPageRewardsRecord | null, number, number[]]>([
  ['no response', null, 0, []],
  ['null instead of missing rewards', { gamingYield: null, cards: null, boxes: null }, 0, []],
  ['only coins', { coins: 40 }, 1, []],
  ['a scarcity that was sent twice, using the last entry', { cards: duplicateCards }, 1, [3]],
  ['cards and money', { cards: duplicateCards, gamingYield: { eth: 0.01 } }, 2, [3]],
])('returns the number of summary lines and cards for %s', (_, rewards, lineCount, cardCounts) => {
  const details = getLandingPageRewardDetails(rewards);
  expect(getNumberOfLinesForSummary(details)).toBe(lineCount);
  expect(getCardRewardCounts(details).map(({ count }) => count)).toEqual(cardCounts);
});
