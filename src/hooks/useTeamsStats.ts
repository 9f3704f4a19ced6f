import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import { updateTeamStats } from '@/store/lineupBuilder/teamsStats';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useAutoRefresh } from './useAutoRefresh';

/** Returns the state of the request for the odds and standings of a gameweek's teams. */
export const useTeamsStats = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.gamesOdds.statuses[gameweek?.id ?? ''] ?? 'idle');
  return toRequestState(status, () => dispatch(updateTeamStats(gameweek)));
};

/** Refreshes the odds and standings of a gameweek's teams every hour while the page is visible. */
export const useTeamsStatsAutoRefresh = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  useAutoRefresh(() => dispatch(updateTeamStats(gameweek)), ONE_HOUR_AS_MS, {
    enabled: !!gameweek,
    reason: gameweek?.id,
  });
};
