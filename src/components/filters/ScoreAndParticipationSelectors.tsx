import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { ScoreAndParticipationFilter } from '@/records/scouting';
import { isShownFor } from '@/store/filters/effectiveFilters';
import { SwitchableRanges, type SwitchableRangesProps } from './SwitchableRanges';

const RANGES = [
  ['filters.VX5Average', 'scoreRange', 0],
  ['filters.DSAverage', 'daRange', 0],
  ['filters.AAAverage', 'aaRange', MIN_ALL_AROUND_SCORE],
  ['filters.gamesStarted', 'gmsStarted', 0],
  ['filters.gamesPlayed', 'gmsPlayed', 0],
] as const;

interface Props extends SwitchableRangesProps<ScoreAndParticipationFilter> {
  sport?: Sports;
}

/** Like `ScoreSelectors`, but also filters by the percentages of games started and played. */
export const ScoreAndParticipationSelectors = ({ sport = Sports.VexaloFootball, ...rest }: Props) => (
  <SwitchableRanges {...rest} ranges={RANGES.filter(([, range]) => isShownFor(range, sport))} />
);
