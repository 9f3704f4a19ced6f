import { useNavigation } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import { KeptOnLeaving } from '@/components/KeptOnLeaving';
import { Sports } from '@/constants/sports';
import { useFreshLineup } from '@/features/lineupBuilder/useFreshDraft';
import { useLeaveDeletedLineup } from '@/features/lineupBuilder/useLeaveDeletedLineup';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { ScreenProps } from '@/navigation/routeParameters';
import { leaveLineup } from '@/store/lineupBuilder/lineupOperations';
import { resetLineupSummary } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BaseballLineupSummary } from './BaseballLineupSummary';
import { BasketballLineupSummary } from './BasketballLineupSummary';
import { FootballLineupSummary } from './FootballLineupSummary';

const SUMMARIES: Partial<Record<Sports, ComponentType<{ editMode: boolean }>>> = {
  [Sports.VexaloFootball]: FootballLineupSummary,
  [Sports.VexaloBasketball]: BasketballLineupSummary,
  [Sports.VexaloBaseball]: BaseballLineupSummary,
};

/** The lineup that the manager has built or opened, whole: the last look before it is entered. */
export const LineupSummary = ({ route: { params } }: ScreenProps<'LineupSummary'>) => {
  const editMode = !!params.editMode;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const Summary = SUMMARIES[useAppSelector(selectLineupBuilderSport)];
  useFreshLineup();
  useLeaveDeletedLineup();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        dispatch(resetLineupSummary());
        // Whoever goes on to edit it takes his changes along, and below a new one its cards wait for more.
        if (editMode && action.type !== 'NAVIGATE') dispatch(leaveLineup());
      }),
    [dispatch, editMode, navigation],
  );
  return (
    <KeptOnLeaving>
      <CustomStatusbar />
      {Summary && <Summary editMode={editMode} />}
    </KeptOnLeaving>
  );
};
