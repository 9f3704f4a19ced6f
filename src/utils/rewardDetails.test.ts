import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import { getCardRewardCounts, getLandingPageRewardDetails, getNumberOfLinesForSummary } from './rewardDetails';

const twice = [
  { scarcity: UppercaseScarcities.Rare, count: 1 },
  { scarcity: UppercaseScarcities.Rare, count: 3 },
  { scarcity: UppercaseScarcities.Unique, count: 0 },
];

test.each<[string, LandingPageRewardsRecord | null, number, number[]]>([
  ['no answer', null, 0, []],
  ['null for what is none', { gamingYield: null, cards: null, boxes: null }, 0, []],
  ['coins alone', { coins: 40 }, 1, []],
  ['a scarcity told twice, of which the later holds', { cards: twice }, 1, [3]],
  ['cards and money', { cards: twice, gamingYield: { eth: 0.01 } }, 2, [3]],
])('%s', (_, rewards, lines, counts) => {
  const details = getLandingPageRewardDetails(rewards);
  expect(getNumberOfLinesForSummary(details)).toBe(lines);
  expect(getCardRewardCounts(details).map(({ count }) => count)).toEqual(counts);
});
