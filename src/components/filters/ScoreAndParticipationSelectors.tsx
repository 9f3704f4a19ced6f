import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { ScoreAndParticipationFilter } from '@/records/scouting';
import { isFilterShown } from '@/store/filters/effectiveFilters';
import { ToggleableRangeSliders, type ScoreSelectorsProps } from './ToggleableRangeSliders';

const SCORE_AND_PARTICIPATION_RANGES = [
  ['filters.VX5Average', 'scoreRange', 0],
  ['filters.DSAverage', 'daRange', 0],
  ['filters.AAAverage', 'aaRange', MIN_ALL_AROUND_SCORE],
  ['filters.gamesStarted', 'gmsStarted', 0],
  ['filters.gamesPlayed', 'gmsPlayed', 0],
] as const;

interface ScoreAndParticipationSelectorsProps extends ScoreSelectorsProps<ScoreAndParticipationFilter> {
  sport?: Sports;
}

/** Like `ScoreSelectors`, but also filters by the percentages of games started and played. */
export const ScoreAndParticipationSelectors = ({
  sport = Sports.VexaloFootball,
  ...rest
}: ScoreAndParticipationSelectorsProps) => (
  <ToggleableRangeSliders
    {...rest}
    ranges={SCORE_AND_PARTICIPATION_RANGES.filter(([, range]) => isFilterShown(range, sport))}
  />
);
