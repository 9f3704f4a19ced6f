import { DS_AVG_SCORE_SCALE } from '@/constants/scoreScales';
import { AverageScore, type AverageScoreProps } from './AverageScore';

/** A player's average decisive score. */
export const DsAvgScore = (props: AverageScoreProps) => <AverageScore {...props} scale={DS_AVG_SCORE_SCALE} />;
