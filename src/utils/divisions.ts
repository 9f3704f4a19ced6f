import type { DivisionChangeRecord } from '@/records/results';
import { upperFirst } from './upperFirst';

/** Whether a lineup of this rank leaves its division at the end of the gameweek, and which way. */
export const getDivisionMove = (
  change: DivisionChangeRecord | null | undefined,
  rank: number | undefined,
): 'promotion' | 'relegation' | undefined => {
  if (!change || rank === undefined) return undefined;
  const { last_rank_promoted = 0, first_rank_relegated = Infinity, first_rank_relegated_score } = change;
  if (rank <= last_rank_promoted) return 'promotion';
  return rank >= first_rank_relegated && first_rank_relegated_score ? 'relegation' : undefined;
};

/** "Division 3 · Super rare", of "super_rare". */
export const getDivisionText = (division: string | number, rarity = ''): string =>
  `Division ${division} · ${upperFirst(rarity.replace('_', ' '))}`;
