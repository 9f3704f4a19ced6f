import type { GameweekRecord } from '@/records/gameweeks';
import { requestOf } from '@/store/answer';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** How it goes with the odds and standings of a gameweek's teams. */
export const useTeamsStats = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.gamesOdds.answers[gameweek?.id ?? ''] ?? 'none');
  return requestOf(answer, () => dispatch(updateTeamStats(gameweek)));
};
