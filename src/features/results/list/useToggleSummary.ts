import { toggleHiddenRankingSummaryOpened, toggleRankingSummaryOpened } from '@/store/gameweeks/gameweekCenterSlice';
import { toggleIsManagerSummaryExpanded } from '@/store/results/managerLineupsResultsScreenSlice';
import { useAppDispatch } from '@/store/store';

/**
 * Returns a function that expands or collapses a section of lineups. Another manager's list has no separate section for
 * hidden lineups.
 */
export const useToggleSummary = (isUserLineups: boolean, isHiddenSummary: boolean) => {
  const dispatch = useAppDispatch();
  const toggleOwnSummary = isHiddenSummary ? toggleHiddenRankingSummaryOpened : toggleRankingSummaryOpened;
  return () => void dispatch(isUserLineups ? toggleOwnSummary() : toggleIsManagerSummaryExpanded());
};
