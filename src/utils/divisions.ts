import type { DivisionChangeRecord } from '@/records/results';
import { upperFirst } from './upperFirst';

/**
 * Returns whether a lineup with this rank is promoted or relegated at the end of the gameweek. `undefined` if neither.
 */
export const getPromotionOrRelegation = (
  divisionChange: DivisionChangeRecord | null | undefined,
  rank: number | undefined,
): 'promotion' | 'relegation' | undefined => {
  if (!divisionChange || rank === undefined) return undefined;
  const { last_rank_promoted = 0, first_rank_relegated = Infinity, first_rank_relegated_score } = divisionChange;
  if (rank <= last_rank_promoted) return 'promotion';
  return rank >= first_rank_relegated && first_rank_relegated_score ? 'relegation' : undefined;
};

/** Formats a division and its rarity: "Division 3 · Super rare" for "super_rare". */
export const getDivisionText = (division: string | number, rarity = ''): string =>
  `Division ${division} · ${upperFirst(rarity.replace('_', ' '))}`;
