import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { ScoreAndParticipationRecord } from '@/records/scouting';
import { SwitchableRanges, type SwitchableRangesProps } from './SwitchableRanges';

const AVERAGE = ['filters.VX5Average', 'scoreRange', 0] as const;
const PARTICIPATION = [
  ['filters.gamesStarted', 'gmsStarted', 0],
  ['filters.gamesPlayed', 'gmsPlayed', 0],
] as const;
const FOOTBALL = [
  AVERAGE,
  ['filters.DSAverage', 'daRange', 0],
  ['filters.AAAverage', 'aaRange', MIN_ALL_AROUND_SCORE],
  ...PARTICIPATION,
] as const;
const getRanges = (sport: Sports) => {
  if (sport === Sports.VexaloFootball) return FOOTBALL;
  return sport === Sports.VexaloBasketball ? [AVERAGE] : [AVERAGE, ...PARTICIPATION];
};

interface Props extends SwitchableRangesProps<ScoreAndParticipationRecord> {
  sport?: Sports;
}

/** The same as `ScoreSelectors`, and how often players must have played. */
export const ScoreAndParticipationSelectors = ({ sport = Sports.VexaloFootball, ...rest }: Props) => (
  <SwitchableRanges {...rest} ranges={getRanges(sport)} />
);
