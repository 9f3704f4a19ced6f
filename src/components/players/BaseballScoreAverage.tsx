import { Sports } from '@/constants/sports';
import { LabelledAverage } from './LabelledAverage';
import { RingScore } from './RingScore';

export interface BaseballScoreAverageProps {
  /** -1 for none. */
  score?: number | null;
  label?: string;
}

export const BaseballScoreAverage = ({ score, label }: BaseballScoreAverageProps) => (
  <LabelledAverage spacious label={label}>
    <RingScore score={score} sport={Sports.VexaloBaseball} />
  </LabelledAverage>
);
