import { selectIsSummarySectionExpanded } from '@/store/gameweeks/gameweekCenterSelectors';
import type { LineupRow } from '@/store/results/resultsRows';
import { useAppSelector } from '@/store/store';

/** The manager whose lineups are listed. */
export interface LineupsOwnerProps {
  /** Whether these are the user's own lineups, which they can hide. */
  isUserLineups: boolean;
  managerSlug: string;
  managerNickname: string;
}
export interface SummaryTileProps extends LineupsOwnerProps {
  item: LineupRow;
  /** `false` if another tile covers the body. */
  displayBody?: boolean;
  /** Called after the user has unhidden a lineup. Scrolls to the remaining hidden lineups. */
  onUnhideLineup?: () => void;
}

/** Returns the tile props that depend on the tile's section, which may be collapsed or contain hidden lineups. */
export const useSummaryTileProps = (isUserLineups: boolean, isMarkedAsHidden: boolean) => {
  // Another manager's list has no separate section for hidden lineups.
  const isHidden = isUserLineups && isMarkedAsHidden;
  const isExpanded = useAppSelector((state) => selectIsSummarySectionExpanded(state, isUserLineups, isHidden));
  return {
    disabled: !isExpanded,
    displayFooter: isExpanded || !isHidden,
    isHiddenSummary: isHidden,
    renderHideBtn: isExpanded && isUserLineups,
  };
};
