import { useNavigationPush } from '@/hooks/useNavigationPush';
import {
  setLongTermLeaderboardsManagerSlug,
  setLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSlice';
import { useAppDispatch } from '@/store/store';

/** Opens the ranking of a month-long league at a manager's place. */
export const useOpenLongTermLeaderboards = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (managerSlug: string, leagueId: string) => {
    dispatch(setLongTermLeaderboardsManagerSlug(managerSlug));
    dispatch(setLongTermLeaderboardsSelectedLeagueId(leagueId));
    push('LongTermLeaderboards');
  };
};
