import { useNavigation } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import { FreezeOnLeave } from '@/components/FreezeOnLeave';
import { Sports } from '@/constants/sports';
import { useCloseWhenLineupDeleted } from '@/features/lineupBuilder/useCloseWhenLineupDeleted';
import { useLineupAutoRefresh } from '@/features/lineupBuilder/useDraftAutoRefresh';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { ScreenProps } from '@/navigation/routeParameters';
import { leaveLineup } from '@/store/lineupBuilder/lineupOperations';
import { resetLineupSummary } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectHasSaveOfOpenLineupFailed } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BaseballLineupSummary } from './BaseballLineupSummary';
import { BasketballLineupSummary } from './BasketballLineupSummary';
import { FootballLineupSummary } from './FootballLineupSummary';

const SUMMARY_COMPONENTS: Partial<Record<Sports, ComponentType<{ editMode: boolean }>>> = {
  [Sports.VexaloFootball]: FootballLineupSummary,
  [Sports.VexaloBasketball]: BasketballLineupSummary,
  [Sports.VexaloBaseball]: BaseballLineupSummary,
};

/** Screen with an overview of the lineup that the user has built or opened. */
export const LineupSummary = ({ route: { params } }: ScreenProps<'LineupSummary'>) => {
  const editMode = !!params.editMode;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const Summary = SUMMARY_COMPONENTS[useAppSelector(selectLineupBuilderSport)];
  const hasSaveFailed = useAppSelector(selectHasSaveOfOpenLineupFailed);
  useLineupAutoRefresh();
  useCloseWhenLineupDeleted();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        dispatch(resetLineupSummary());
        // Discards unsaved changes, except when the user goes on to edit the lineup (`NAVIGATE`) or goes back to the
        // card selection. Keeps changes whose save has failed.
        if (editMode && !hasSaveFailed && action.type !== 'NAVIGATE') dispatch(leaveLineup());
      }),
    [dispatch, editMode, hasSaveFailed, navigation],
  );
  return (
    <FreezeOnLeave>
      <CustomStatusbar />
      {Summary && <Summary editMode={editMode} />}
    </FreezeOnLeave>
  );
};
