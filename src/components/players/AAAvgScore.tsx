import { AA_AVG_SCORE_SCALE } from '@/constants/scoreScales';
import { ScoreBadge, type ScoreBadgeProps } from './ScoreBadge';

/** A player's all-around score, in one game or on average. */
export const AAAvgScore = (props: ScoreBadgeProps) => <ScoreBadge {...props} scale={AA_AVG_SCORE_SCALE} />;
