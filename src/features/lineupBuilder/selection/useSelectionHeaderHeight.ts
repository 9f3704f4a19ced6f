import { LineupBuilderTabs } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { selectLineupBuilderSelectedTab, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import {
  LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL,
  LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT,
  LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT,
} from './selectionSizes';

/** Returns the height of the header with the tabs and column titles, which covers the top of the list. */
export const useSelectionHeaderHeight = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const isFormTabSelected = useAppSelector(selectLineupBuilderSelectedTab) === LineupBuilderTabs.Form;
  if (sport === Sports.VexaloBaseball) return LINEUP_BUILDER_HEADER_HEIGHT_BASEBALL;
  return sport === Sports.VexaloFootball && isFormTabSelected
    ? LINEUP_BUILDER_SELECTION_TALL_HEADER_HEIGHT
    : LINEUP_BUILDER_SELECTION_ANIMATED_HEADER_HEIGHT;
};
