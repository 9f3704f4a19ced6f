import { getRewardsWithThreshold, sortCardRewards } from './cardRewards';

test('sorts card rewards from scarcest to most common without changing the original list', () => {
  const rewards = Object.freeze([
    { tier: 0 },
    { scarcity: 'rare', tier: 2 },
    { scarcity: 'LIMITED', tier: 0 },
    { scarcity: 'unique', tier: 1 },
    { scarcity: 'rare' },
    { scarcity: 'golden', tier: 3 },
  ]);
  expect(sortCardRewards(rewards).map(({ scarcity = 'none', tier = 0 }) => `${scarcity} ${tier}`)).toEqual([
    'golden 3',
    'unique 1',
    'rare 0',
    'rare 2',
    'LIMITED 0',
    'none 0',
  ]);
});

test('groups cards by required score and omits tiers without one', () => {
  expect(getRewardsWithThreshold({ LIMITED: [40, 0, 55], RARE: [55, null] })).toEqual([
    {
      threshold: 55,
      cards: [
        { scarcity: 'rare', tier: 0 },
        { scarcity: 'limited', tier: 2 },
      ],
    },
    { threshold: 40, cards: [{ scarcity: 'limited', tier: 0 }] },
  ]);
  expect(getRewardsWithThreshold(null)).toEqual([]);
});
