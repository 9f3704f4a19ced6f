import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { render, shownTexts } from '@/testing/render';
import { CardRewardRankValue } from './CardRewardRankValue';

test.each([
  [{ pool_position: 12.4 }, '12%'],
  [{}, '0%'], // the first place
  [{ pool_position: undefined }, '---'], // null, as the server sent it
])('the place in the pool of a card with %p reads %s', (reward, text) => {
  render(<CardRewardRankValue reward={reward as GamingRewardCardRecord} />);
  expect(shownTexts()[3]).toBe(text);
});
