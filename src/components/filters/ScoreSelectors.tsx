import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import type { Sports } from '@/constants/sports';
import type { ScoreFilterRecord } from '@/records/market';
import { isFilterShown } from '@/store/filters/effectiveFilters';
import { ToggleableRangeSliders, type ScoreSelectorsProps } from './ToggleableRangeSliders';

const AVERAGE_SCORE_RANGES = [
  ['filters.VX5Average', 'average_range', 0],
  ['filters.DSAverage', 'decisive_range', 0],
  ['filters.AAAverage', 'all_around_range', MIN_ALL_AROUND_SCORE],
] as const;

/** Filters by a player's average scores over a number of recent games. */
export const ScoreSelectors = ({ sport, ...rest }: ScoreSelectorsProps<ScoreFilterRecord> & { sport: Sports }) => (
  <ToggleableRangeSliders {...rest} ranges={AVERAGE_SCORE_RANGES.filter(([, range]) => isFilterShown(range, sport))} />
);
