import type { BaseballStatsRecord } from '@/records/baseballGames';

/**
 * Returns a pitcher's hold, save or win as text, such as "(S, 1)", or an empty string. A hold takes priority over a
 * save, and a save over a win.
 */
export const getPitcherDecision = ({ Hold, Save, Win }: BaseballStatsRecord) => {
  if (Hold === 1) return '(H, 1)';
  if (Save === 1) return '(S, 1)';
  return Win === 1 ? '(W, 1-0)' : '';
};
