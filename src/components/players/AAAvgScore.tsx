import { AA_AVG_SCORE_SCALE } from '@/constants/scoreScales';
import { AverageScore, type AverageScoreProps } from './AverageScore';

/** A player's average all-around score. */
export const AAAvgScore = (props: AverageScoreProps) => <AverageScore {...props} scale={AA_AVG_SCORE_SCALE} />;
