import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';
import { LineupProjection } from './LineupProjection';

const { high, medium, low } = LineupBuilderProjectionReliability;
const projection = (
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
  'will start, surely and perhaps': (
    <>
      <LineupProjection projectedLineup={projection(1)} />
      <LineupProjection projectedLineup={projection(0.996)} />
      <LineupProjection projectedLineup={projection(0.5, 0, 0, low)} />
    </>
  ),
  'on the bench, out': (
    <>
      <LineupProjection projectedLineup={projection(0.1, 0.72, 0, medium)} />
      <LineupProjection projectedLineup={projection(0, 0, 1)} />
    </>
  ),
  'nobody knows yet, no game known, the chance to start': (
    <>
      <LineupProjection projectedLineup={projection(0.4, 0.4)} />
      <LineupProjection dataIsDefined={false} />
      <LineupProjection displayOnlyStarterProbability projectedLineup={projection(0.2, 0.8)} />
    </>
  ),
};
