import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { getProjectionDetails } from './projectedLineups';

test.each([
  [[0.5, 0.5, 0], 'pick', 0.5],
  [[0.49, 0.5, 0], 'miss', 0.5],
  [[0.1, 0.2, 0.7], 'out', 0.7],
  [[0.4, 0.4, 0.2], 'doubt', 0],
])(
  'returns the status for %s (pick, miss, out)',
  ([pick = 0, miss = 0, out = 0], projectedStatus, projectedPercentage) => {
    const projection = {
      guesses: 12,
      reliabilityLevel: LineupBuilderProjectionReliability.low,
      pickPctAdjusted: pick,
      missPctAdjusted: miss,
      outPctAdjusted: out,
    };
    expect(getProjectionDetails(projection)).toMatchObject({ projectedStatus, projectedPercentage });
    expect(getProjectionDetails(projection, true)).toMatchObject({
      projectedStatus: 'pick',
      projectedPercentage: pick,
    });
  },
);
