import { toggleHiddenRankingSummaryOpened, toggleRankingSummaryOpened } from '@/store/gameweeks/gameweekCenterSlice';
import { toggleIsManagerSummaryExpanded } from '@/store/results/managerLineupsResultsScreenSlice';
import { useAppDispatch } from '@/store/store';

/** Opens a stack of tiles, or closes it. Another manager's list has but one. */
export const useToggleSummary = (isUserLineups: boolean, isHiddenSummary: boolean) => {
  const dispatch = useAppDispatch();
  const toggle = isHiddenSummary ? toggleHiddenRankingSummaryOpened : toggleRankingSummaryOpened;
  return () => void dispatch(isUserLineups ? toggle() : toggleIsManagerSummaryExpanded());
};
