import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import { updateTeamStats } from '@/store/lineupBuilder/teamStats';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useAutoRefresh } from './useAutoRefresh';

/** Returns the request state of the odds and standings for a gameweek's teams. */
export const useTeamStatsRequest = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.gamesOdds.statuses[gameweek?.id ?? ''] ?? 'idle');
  return toRequestState(status, () => dispatch(updateTeamStats(gameweek)));
};

/**
 * Refetches the odds and standings for a gameweek's teams if they are more than an hour old. This is checked every hour
 * and on each return to the page.
 */
export const useTeamStatsAutoRefresh = (gameweek?: GameweekRecord | null) => {
  const dispatch = useAppDispatch();
  useAutoRefresh(() => dispatch(updateTeamStats(gameweek)), ONE_HOUR_AS_MS, {
    enabled: !!gameweek,
    reason: gameweek?.id,
  });
};
