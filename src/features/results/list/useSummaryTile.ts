import { selectIsSummarySectionExpanded } from '@/store/gameweeks/gameweekCenterSelectors';
import type { LineupRow } from '@/store/results/resultsRows';
import { useAppSelector } from '@/store/store';

/** Whose lineups a list shows. */
export interface ListedManagerProps {
  /** The signed-in manager's own: he can hide them. */
  isUserLineups: boolean;
  managerSlug: string;
  managerNickname: string;
}
export interface SummaryTileProps extends ListedManagerProps {
  item: LineupRow;
  /** False for a tile that lies behind another one. */
  displayBody?: boolean;
  /** Brings what the manager does next into view. */
  onUnhideLineup?: () => void;
}

/** What a tile can do: nothing, while it lies in a closed stack. */
export const useSummaryTile = (isUserLineups: boolean, isMarked: boolean) => {
  // On the page of any manager's lineups the hidden ones stand among the others.
  const isHidden = isUserLineups && isMarked;
  const isExpanded = useAppSelector((state) => selectIsSummarySectionExpanded(state, isUserLineups, isHidden));
  return {
    disabled: !isExpanded,
    displayFooter: isExpanded || !isHidden,
    isHiddenSummary: isHidden,
    renderHideBtn: isExpanded && isUserLineups,
  };
};
