import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { createStore } from '@/store/store';
import { render, getTexts } from '@/testing/render';
import { CardRewardPlayerData } from './CardRewardPlayerData';

test.each([['57.85'], [57.85]])('truncates a lineup score of %j to whole points', (Score) => {
  const reward = { card: { Scarcity: 'LIMITED' }, lineup: { Rank: 2, Score } } as GamingRewardCardRecord;
  render(<CardRewardPlayerData reward={reward} />, createStore());
  expect(getTexts()).toContain('(57 pts)');
});
