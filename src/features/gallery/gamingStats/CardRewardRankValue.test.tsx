import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { render, getTexts } from '@/testing/render';
import { CardRewardRankValue } from './CardRewardRankValue';

test.each([
  [{ pool_position: 12.4 }, '12%'],
  [{}, '0%'], // first place, whose position the server omits
  [{ pool_position: undefined }, '---'], // unknown position, which the server sends as `null`
])('shows the pool position of the reward %p as %s', (reward, expectedText) => {
  render(<CardRewardRankValue reward={reward as GamingRewardCardRecord} />);
  expect(getTexts()[3]).toBe(expectedText);
});
