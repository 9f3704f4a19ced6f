import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import type { Sports } from '@/constants/sports';
import type { ScoreFilterRecord } from '@/records/market';
import { isShownFor } from '@/store/filters/effectiveFilters';
import { SwitchableRanges, type SwitchableRangesProps } from './SwitchableRanges';

const AVERAGE_RANGES = [
  ['filters.VX5Average', 'average_range', 0],
  ['filters.DSAverage', 'decisive_range', 0],
  ['filters.AAAverage', 'all_around_range', MIN_ALL_AROUND_SCORE],
] as const;

/** Filters by a player's average scores over a number of recent games. */
export const ScoreSelectors = ({ sport, ...rest }: SwitchableRangesProps<ScoreFilterRecord> & { sport: Sports }) => (
  <SwitchableRanges {...rest} ranges={AVERAGE_RANGES.filter(([, range]) => isShownFor(range, sport))} />
);
