import { PickScoreGroups } from '@/constants/games';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';

type CandidateWithPickScore = Pick<FootballCandidateRecord, 'pickScoreGroupByPosition' | 'pick_score_group'>;

/**
 * Returns the group of a candidate's pick score at a position, or the general group if the position has none. `null` if
 * both are missing.
 */
export const getPickScoreGroup = (candidate?: CandidateWithPickScore | null, position?: string | null): string | null =>
  candidate?.pickScoreGroupByPosition?.[position ?? ''] || (candidate?.pick_score_group ?? null);

export const getDisplayablePickScore = (group?: string | null): string =>
  !group || group === PickScoreGroups.Undefined ? '-' : group;
