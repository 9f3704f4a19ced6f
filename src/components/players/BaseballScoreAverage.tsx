import { Sports } from '@/constants/sports';
import { LabeledAverage } from './LabeledAverage';
import { RingScore } from './RingScore';

export interface BaseballScoreAverageProps {
  /** -1 if there is no average. */
  score?: number | null;
  label?: string;
}

export const BaseballScoreAverage = ({ score, label }: BaseballScoreAverageProps) => (
  <LabeledAverage spacious label={label}>
    <RingScore score={score} sport={Sports.VexaloBaseball} />
  </LabeledAverage>
);
