import { PickScoreGroups } from '@/constants/games';
import type { PlayerBreakdownRecord } from '@/records/lineupBuilder';

type Graded = Pick<PlayerBreakdownRecord, 'pickScoreGroupByPosition' | 'pick_score_group'>;

/** A card's grade in a position; null where none is known. */
export const getPickScoreGroupFromBreakdown = (breakdown?: Graded | null, position?: string | null): string | null =>
  breakdown?.pickScoreGroupByPosition?.[position ?? ''] || (breakdown?.pick_score_group ?? null);

export const getDisplayablePickScore = (group?: string | null): string =>
  !group || group === PickScoreGroups.Undefined ? '-' : group;
