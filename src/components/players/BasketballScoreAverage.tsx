import { Sports } from '@/constants/sports';
import { AverageScoreBadge } from './AverageScoreBadge';
import { LabeledAverage } from './LabeledAverage';
import { PlayedTimeAverage } from './PlayedTimeAverage';

export interface BasketballScoreAverageProps {
  /** -1 if there is no average. */
  score?: number | null;
  label?: string;
  minutesPlayed?: number;
}

/** A basketball player's average score and playing time. */
export const BasketballScoreAverage = ({ score, label, minutesPlayed = -1 }: BasketballScoreAverageProps) => (
  <LabeledAverage label={label}>
    <AverageScoreBadge score={score} sport={Sports.VexaloBasketball} />
    {minutesPlayed >= 0 && <PlayedTimeAverage minutesPlayed={minutesPlayed} />}
  </LabeledAverage>
);
