import { useNavigationPush } from '@/hooks/useNavigationPush';
import {
  setLongTermLeaderboardsManagerSlug,
  setLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSlice';
import { useAppDispatch } from '@/store/store';

/** Returns a function that opens the leaderboard of a month-long league and highlights a manager. */
export const useOpenLongTermLeaderboards = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (managerSlug: string, leagueId: string) => {
    dispatch(setLongTermLeaderboardsManagerSlug(managerSlug));
    dispatch(setLongTermLeaderboardsSelectedLeagueId(leagueId));
    push('LongTermLeaderboards');
  };
};
