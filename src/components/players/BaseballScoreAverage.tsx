import { Sports } from '@/constants/sports';
import { AverageScoreBadge } from './AverageScoreBadge';
import { LabeledAverage } from './LabeledAverage';

export interface BaseballScoreAverageProps {
  /** -1 if there is no average. */
  score?: number | null;
  label?: string;
}

export const BaseballScoreAverage = ({ score, label }: BaseballScoreAverageProps) => (
  <LabeledAverage spacious label={label}>
    <AverageScoreBadge score={score} sport={Sports.VexaloBaseball} />
  </LabeledAverage>
);
