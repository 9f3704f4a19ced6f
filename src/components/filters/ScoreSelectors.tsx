import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { ScoreFilterRecord } from '@/records/market';
import { SwitchableRanges, type SwitchableRangesProps } from './SwitchableRanges';

const AVERAGE = ['filters.VX5Average', 'average_range', 0] as const;
/** What football scores are made of. */
const FOOTBALL_AVERAGES = [
  AVERAGE,
  ['filters.DSAverage', 'decisive_range', 0],
  ['filters.AAAverage', 'all_around_range', MIN_ALL_AROUND_SCORE],
] as const;

/** The averages that players must have over one window of games. */
export const ScoreSelectors = ({ sport, ...rest }: SwitchableRangesProps<ScoreFilterRecord> & { sport: Sports }) => (
  <SwitchableRanges {...rest} ranges={sport === Sports.VexaloFootball ? FOOTBALL_AVERAGES : [AVERAGE]} />
);
