import type { BaseballStatsRecord } from '@/records/baseballGames';

/** What a pitcher did for the result: a hold, else a save, else the win. */
export const getDecision = ({ Hold, Save, Win }: BaseballStatsRecord) => {
  if (Hold === 1) return '(H, 1)';
  if (Save === 1) return '(S, 1)';
  return Win === 1 ? '(W, 1-0)' : '';
};
