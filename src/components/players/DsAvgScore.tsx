import { DS_AVG_SCORE_SCALE } from '@/constants/scoreScales';
import { ScoreBadge, type ScoreBadgeProps } from './ScoreBadge';

/** A player's decisive score, in one game or on average. */
export const DsAvgScore = (props: ScoreBadgeProps) => <ScoreBadge {...props} scale={DS_AVG_SCORE_SCALE} />;
