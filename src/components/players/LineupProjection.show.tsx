import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';
import { LineupProjection } from './LineupProjection';

const { high, medium, low } = LineupBuilderProjectionReliability;
const buildProjection = (
  pickPctAdjusted: number,
  missPctAdjusted = 0,
  outPctAdjusted = 0,
  reliabilityLevel: ProjectedLineupRecord['reliabilityLevel'] = high,
): ProjectedLineupRecord => ({
  guesses: 12,
  pickPctAdjusted,
  missPctAdjusted,
  outPctAdjusted,
  reliabilityLevel,
});

export default {
  'starting: certain, almost certain, unreliable': (
    <>
      <LineupProjection projectedLineup={buildProjection(1)} />
      <LineupProjection projectedLineup={buildProjection(0.996)} />
      <LineupProjection projectedLineup={buildProjection(0.5, 0, 0, low)} />
    </>
  ),
  'on the bench, out': (
    <>
      <LineupProjection projectedLineup={buildProjection(0.1, 0.72, 0, medium)} />
      <LineupProjection projectedLineup={buildProjection(0, 0, 1)} />
    </>
  ),
  'pending, no next game, only the probability of starting': (
    <>
      <LineupProjection projectedLineup={buildProjection(0.4, 0.4)} />
      <LineupProjection dataIsDefined={false} />
      <LineupProjection displayOnlyStarterProbability projectedLineup={buildProjection(0.2, 0.8)} />
    </>
  ),
};
