import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import type { Sports } from '@/constants/sports';
import type { ScoreFilterRecord } from '@/records/market';
import { isShownFor } from '@/store/filters/filtersInForce';
import { SwitchableRanges, type SwitchableRangesProps } from './SwitchableRanges';

const AVERAGES = [
  ['filters.VX5Average', 'average_range', 0],
  ['filters.DSAverage', 'decisive_range', 0],
  ['filters.AAAverage', 'all_around_range', MIN_ALL_AROUND_SCORE],
] as const;

/** The averages that players must have over one window of games. */
export const ScoreSelectors = ({ sport, ...rest }: SwitchableRangesProps<ScoreFilterRecord> & { sport: Sports }) => (
  <SwitchableRanges {...rest} ranges={AVERAGES.filter(([, range]) => isShownFor(range, sport))} />
);
