import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';

export interface ProjectionDetails {
  Icon: 'Jersey' | 'Bench' | 'Out' | 'HourGlass';
  /** Whether the player is expected to be on the bench or out of the squad. */
  outOrSub: boolean;
  /** Probability of the status, from 0 to 1. Always 0 for `doubt`. */
  projectedPercentage: number;
  projectedStatus: LineupBuilderPlayerStatus;
}

/**
 * Returns the status with a probability of at least 50%, or `doubt` if there is none. With `onlyStarter`, always
 * returns the probability that the player starts.
 */
export const getProjectionDetails = (
  { pickPctAdjusted, missPctAdjusted, outPctAdjusted }: ProjectedLineupRecord,
  onlyStarter = false,
): ProjectionDetails => {
  const { Pick, Miss, Out, Doubt } = LineupBuilderPlayerStatus;
  if (onlyStarter || pickPctAdjusted >= 0.5) {
    return { Icon: 'Jersey', outOrSub: false, projectedPercentage: pickPctAdjusted, projectedStatus: Pick };
  }
  if (missPctAdjusted >= 0.5) {
    return { Icon: 'Bench', outOrSub: true, projectedPercentage: missPctAdjusted, projectedStatus: Miss };
  }
  if (outPctAdjusted >= 0.5) {
    return { Icon: 'Out', outOrSub: true, projectedPercentage: outPctAdjusted, projectedStatus: Out };
  }
  return { Icon: 'HourGlass', outOrSub: false, projectedPercentage: 0, projectedStatus: Doubt };
};
