import { getRewardsBoxesTotal, getRewardsBoxesTotalString } from './rewardBoxes';

test("adds up a manager's boxes, and the cards in them by scarcity", () => {
  const createLimitedCards = (count: number) => ({ scarcity: 'LIMITED', count });
  const probabilisticBundleRewards = {
    LITE: {
      total: 4,
      scarcities: [createLimitedCards(3), { scarcity: 'UNIQUE', count: 1 }, { scarcity: 'COMMON', count: 9 }],
    },
    STANDARD: null,
    PREMIUM: { total: 2, scarcities: [createLimitedCards(2)] },
  };
  expect(getRewardsBoxesTotal({ probabilisticBundleRewards })).toBe(6);
  expect(getRewardsBoxesTotalString({ probabilisticBundleRewards })).toBe('Limited x5  |  Unique x1');
  expect([getRewardsBoxesTotal({}), getRewardsBoxesTotalString({})]).toEqual([0, '']);
});
