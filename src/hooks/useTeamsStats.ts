import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import { requestOf } from '@/store/answer';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useFresh } from './useFresh';

/** How it goes with the odds and standings of a gameweek's teams. */
export const useTeamsStats = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.gamesOdds.answers[gameweek?.id ?? ''] ?? 'none');
  return requestOf(answer, () => dispatch(updateTeamStats(gameweek)));
};

/** Keeps them fresh while the page is seen. */
export const useFreshTeamsStats = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  useFresh(() => dispatch(updateTeamStats(gameweek)), ONE_HOUR_AS_MS, { when: !!gameweek, reason: gameweek?.id });
};
