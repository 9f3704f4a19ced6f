import { PickScoreGroups } from '@/constants/games';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';

type Graded = Pick<FootballCandidateRecord, 'pickScoreGroupByPosition' | 'pick_score_group'>;

/** A card's grade in a position; null where none is known. */
export const getPickScoreGroupOfCandidate = (candidate?: Graded | null, position?: string | null): string | null =>
  candidate?.pickScoreGroupByPosition?.[position ?? ''] || (candidate?.pick_score_group ?? null);

export const getDisplayablePickScore = (group?: string | null): string =>
  !group || group === PickScoreGroups.Undefined ? '-' : group;
