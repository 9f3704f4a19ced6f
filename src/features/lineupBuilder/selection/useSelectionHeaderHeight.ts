import { LineupBuilderTabs } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { selectLineupBuilderSelectedTab, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import {
  LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL,
  LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT,
  LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT,
} from './selectionSizes';

/** How much of the list the header with the tabs and titles covers. */
export const useSelectionHeaderHeight = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isForm = useAppSelector(selectLineupBuilderSelectedTab) === LineupBuilderTabs.Form;
  if (sport === Sports.VexaloBaseball) return LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL;
  return sport === Sports.VexaloFootball && isForm
    ? LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT
    : LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT;
};
