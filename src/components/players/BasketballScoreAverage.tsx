import { Sports } from '@/constants/sports';
import { LabelledAverage } from './LabelledAverage';
import { PlayedTimeAverage } from './PlayedTimeAverage';
import { RingScore } from './RingScore';

export interface BasketballScoreAverageProps {
  /** -1 for none. */
  score?: number | null;
  label?: string;
  minutesPlayed?: number;
}

/** A basketball player's average, and how long he plays. */
export const BasketballScoreAverage = ({ score, label, minutesPlayed = -1 }: BasketballScoreAverageProps) => (
  <LabelledAverage label={label}>
    <RingScore score={score} sport={Sports.VexaloBasketball} />
    {minutesPlayed >= 0 && <PlayedTimeAverage minutesPlayed={minutesPlayed} />}
  </LabelledAverage>
);
