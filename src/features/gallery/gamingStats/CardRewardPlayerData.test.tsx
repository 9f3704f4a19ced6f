import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { createStore } from '@/store/store';
import { render, shownTexts } from '@/testing/render';
import { CardRewardPlayerData } from './CardRewardPlayerData';

test.each([['57.85'], [57.85]])('a lineup that scored %j shows its whole points', (Score) => {
  const reward = { card: { Scarcity: 'LIMITED' }, lineup: { Rank: 2, Score } } as GamingRewardCardRecord;
  render(<CardRewardPlayerData reward={reward} />, createStore());
  expect(shownTexts()).toContain('(57 pts)');
});
